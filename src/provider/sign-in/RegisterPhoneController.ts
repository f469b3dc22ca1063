import { makeAutoObservable } from "mobx";

const PAUSE = 60_000;

/** Which number the shop's login last asked a code for, and when one was sent. It outlives the login's pages. */
export class RegisterPhoneController {
  phone = "";
  requestTime?: number;

  constructor() {
    makeAutoObservable(this);
  }

  /** When the next code may be asked for, in milliseconds since 1970. */
  get nextRequest(): number {
    return this.requestTime === undefined ? 0 : this.requestTime + PAUSE;
  }

  /** A number other than the last one needn't wait. */
  setPhone(phone: string): void {
    if (phone !== this.phone) this.requestTime = undefined;
    this.phone = phone;
  }

  codeSent(): void {
    this.requestTime = Date.now();
  }
}
