export interface Message {
  to: string;
  text: string;
  code: string;
}

/** What shoppers got by SMS and e-mail. `GET /sandbox/messages` shows it. */
export class Messages {
  private readonly sent: Message[] = [];

  constructor(private readonly show: (message: Message) => void) {}

  /** Newest first. */
  all(): Message[] {
    return this.sent;
  }

  send(message: Message) {
    this.sent.unshift(message);
    this.show(message);
  }
}
