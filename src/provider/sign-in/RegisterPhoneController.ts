import { makeAutoObservable } from "mobx";

const PAUSE = 60_000;
/** The back end takes no more wrong codes for one number. */
const TRIES = 5;

/** Which number the shop's login last asked a code for, and when one was sent. It outlives the login's pages. */
export class RegisterPhoneController {
  phone = "";
  requestTime?: number;
  private refusals = 0;

  constructor() {
    makeAutoObservable(this);
  }

  /** When the next code may be asked for, in milliseconds since 1970. */
  get nextRequest(): number {
    return this.requestTime === undefined ? 0 : this.requestTime + PAUSE;
  }

  /** A number other than the last one needn't wait. */
  setPhone(phone: string): void {
    if (phone !== this.phone) {
      this.requestTime = undefined;
      this.refusals = 0;
    }
    this.phone = phone;
  }

  /** Counts a refused code. Gives the key of what to say where it was one too many. */
  codeRefused(): "lx_too_many_codes" | undefined {
    this.refusals += 1;
    return this.refusals >= TRIES ? "lx_too_many_codes" : undefined;
  }

  /** A right code ends the count. */
  codeTaken(): void {
    this.refusals = 0;
  }

  /** Who had typed too many may try again once they get another code. */
  codeSent(): void {
    this.requestTime = Date.now();
    if (this.refusals >= TRIES) this.refusals = 0;
  }
}
