const ALLOWED = 5;
const LOCK_MINUTES = 30;

/** Counts wrong tries in a row, and locks for a while after too many. */
export class Tries {
  private wrong: number;
  private lockedUntil = 0;

  constructor(left = ALLOWED) {
    this.wrong = ALLOWED - left;
  }

  get isLocked(): boolean {
    return Date.now() < this.lockedUntil;
  }

  get left(): number {
    return ALLOWED - this.wrong;
  }

  addWrong() {
    this.wrong += 1;
    if (this.left === 0) this.lock();
  }

  lock() {
    this.wrong = 0;
    this.lockedUntil = Date.now() + LOCK_MINUTES * 60_000;
  }

  reset() {
    this.wrong = 0;
    this.lockedUntil = 0;
  }
}
