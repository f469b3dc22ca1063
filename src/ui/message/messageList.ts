import { makeAutoObservable, observableRef } from "mobx";
import type { ReactNode } from "react";

/** How long a message takes to leave. */
const LEAVING = 500;

interface Message {
  place: "top" | "bottom";
  content: ReactNode;
  /** Milliseconds that it stays. */
  duration: number;
  /** Whether assistive technology reads it at once, not when it is done with its last sentence. */
  isAlert?: boolean;
  /** Runs when it is gone, by itself or by the shopper's hand. */
  onClose?: () => void;
}

export interface ShownMessage extends Message {
  id: number;
}

/** The messages that lie over the app. Each has its own time. */
class MessageList {
  messages: ShownMessage[] = [];
  private nextId = 1;

  constructor() {
    makeAutoObservable<this, "nextId">(this, { messages: observableRef, nextId: false });
  }

  show(message: Message): ShownMessage {
    const shown = { ...message, id: this.nextId++ };
    this.messages = [...this.messages, shown];
    setTimeout(() => this.close(shown), message.duration + LEAVING);
    return shown;
  }

  close(message: ShownMessage): void {
    if (!this.messages.includes(message)) return;
    this.messages = this.messages.filter(other => other !== message);
    message.onClose?.();
  }
}

export const messageList = new MessageList();
