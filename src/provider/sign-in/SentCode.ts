import { makeAutoObservable } from "mobx";
import { CodeController } from "~/ui/pin_code/CodeController";

/** Milliseconds after which a code is too late, and another one may be asked for. */
const VALIDITY = 120_000;
const PATIENCE = 60_000;

/** A one-time code that is on its way to the shopper, and what became of it so far. */
export class SentCode {
  /** What the shopper types. */
  readonly typed = new CodeController();
  /** Why the last try wasn't taken. */
  refusal = "";
  /** Whether the back end takes no further tries for now. */
  isLocked = false;
  private sentAt = Date.now();

  /** The reference names the code. */
  constructor(public reference: string) {
    makeAutoObservable(this, { typed: false }, { autoBind: true });
  }

  get isExpired(): boolean {
    return Date.now() >= this.sentAt + VALIDITY;
  }

  /** When another code may be asked for. */
  get nextAt(): number {
    return this.isLocked ? 0 : this.sentAt + PATIENCE;
  }

  /** Empties the field for another try. */
  startAgain(refusal = ""): void {
    this.typed.clear();
    this.refusal = refusal;
  }

  setLocked(isLocked: boolean): void {
    this.isLocked = isLocked;
  }

  /** Another code has taken the place of this one. */
  replace(reference: string): void {
    this.reference = reference;
    this.sentAt = Date.now();
    this.isLocked = false;
    this.startAgain();
  }
}
