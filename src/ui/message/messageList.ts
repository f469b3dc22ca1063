import { makeAutoObservable, observableRef, when } from "mobx";
import type { ReactNode } from "react";

/** Nobody reads a message faster. */
const SHORTEST = 4000;
/** For each letter, in milliseconds. */
const READING = 70;
/** More would cover too much of the page. */
const MOST = 3;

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
  /** The message goes as soon as this is false. */
  holds?: () => boolean;
  /** Runs when it is gone, by itself or by the shopper's hand. */
  onClose?: () => void;
}

export interface ShownMessage extends Message {
  id: number;
  duration: number;
}

/** The messages that lie over the app, the latest last. Each has its own time. */
class MessageList {
  messages: ShownMessage[] = [];
  private nextId = 1;

  constructor() {
    makeAutoObservable<this, "nextId">(this, { messages: observableRef, nextId: false });
  }

  /** One that says the same as an earlier one takes its place. */
  show(message: Message): void {
    const duration = Math.max(message.duration ?? 0, SHORTEST, message.text.length * READING);
    const shown = { ...message, duration, id: this.nextId++ };
    const others = this.messages.filter(other => other.action || other.text !== message.text);
    const staying = others.slice(-(MOST - 1));
    for (const other of this.messages) if (!staying.includes(other)) this.close(other);
    this.messages = [...this.messages, shown];
    const { holds } = message;
    if (!holds) return;
    const isOver = () => !this.messages.includes(shown) || !holds();
    void when(isOver, () => this.close(shown));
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
