import type { Delivery } from "../../src/platform/sandboxPhone";

type Phone = (delivery: Delivery) => unknown;

/** Pushes and links on their way to the phones on which the app runs. */
export class Deliveries {
  private readonly phones = new Set<Phone>();
  private waiting: Delivery[] = [];

  /** Reaches every open app. What is for a closed one, or finds none open, waits for the next start. */
  send(delivery: Delivery) {
    if (delivery.state === "closed" || this.phones.size === 0) this.waiting.push(delivery);
    else for (const phone of this.phones) phone(delivery);
  }

  /** An app has started. Returns how to tell that it has ended. */
  connect(phone: Phone): () => void {
    this.phones.add(phone);
    this.waiting.forEach(phone);
    this.waiting = [];
    return () => this.phones.delete(phone);
  }
}
