import { makeAutoObservable, observableRef } from "mobx";
import type { ReactNode } from "react";

/** How long a message takes to leave. */
const LEAVING = 300;
/** Nobody reads a message faster. */
const SHORTEST = 4000;
/** For each letter, in milliseconds. */
const READING = 70;

export interface Message {
  /** May be HTML of the back end. */
  text: string;
  icon?: ReactNode;
  /** Milliseconds that it stays, unless it takes longer to read. */
  duration?: number;
  /** Whether assistive technology reads it at once, not when it is done with its last sentence. */
  isAlert?: boolean;
  /** What the shopper can do about it. The message goes with the tap. */
  action?: { label: string; onPress: () => void };
  /** Runs when it is gone, by itself or by the shopper's hand. */
  onClose?: () => void;
}

export interface ShownMessage extends Message {
  id: number;
  duration: number;
}

/** The messages that lie over the app. Each has its own time. */
class MessageList {
  messages: ShownMessage[] = [];
  private nextId = 1;

  constructor() {
    makeAutoObservable<this, "nextId">(this, { messages: observableRef, nextId: false });
  }

  show(message: Message): void {
    const duration = Math.max(message.duration ?? 0, SHORTEST, message.text.length * READING);
    const shown = { ...message, duration, id: this.nextId++ };
    this.messages = [...this.messages, shown];
    setTimeout(() => this.close(shown), duration + LEAVING);
  }

  closeAll(): void {
    for (const message of this.messages) this.close(message);
  }

  close(message: ShownMessage): void {
    if (!this.messages.includes(message)) return;
    this.messages = this.messages.filter(other => other !== message);
    message.onClose?.();
  }
}

export const messageList = new MessageList();
