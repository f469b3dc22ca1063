import { lost } from "~/core/Answer";
import type { ResponseCart } from "~/model/cart/ResponseCart";

/** Milliseconds after the last of several taps. */
const PAUSE = 1000;

/** What is asked of the back end about the cart: one request after the other, and changes that come together as one. */
export class CartRequests {
  private nextSave?: Promise<ResponseCart>;
  /** Those who wait for a save that hasn't begun. */
  private readonly waiting: ((answer: Promise<ResponseCart>) => void)[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private isOver = false;

  /** The first request waits for another task. */
  constructor(
    private last: Promise<unknown>,
    private readonly save: () => Promise<ResponseCart>,
  ) {}

  /** Resolves when nothing is asked for any more. */
  get done(): Promise<unknown> {
    return this.last;
  }

  inTurn(request: () => Promise<ResponseCart>): Promise<ResponseCart> {
    const done = this.last.then(() => (this.isOver ? lost() : request()));
    this.last = done.catch(() => {});
    return done;
  }

  /** Saves a moment after the last of several calls. */
  saveSoon(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.saveNow(), PAUSE);
    return new Promise(resolve => this.waiting.push(resolve));
  }

  saveNow(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.nextSave ??= this.inTurn(() => {
      this.nextSave = undefined;
      return this.save();
    });
    for (const resolve of this.waiting.splice(0)) resolve(this.nextSave);
    return this.nextSave;
  }

  /** Calls off the save that `saveSoon` was to bring. */
  callOff(): void {
    clearTimeout(this.timer);
    for (const resolve of this.waiting.splice(0)) resolve(Promise.resolve(lost()));
  }

  /** Lets nothing begin any more. */
  end(): void {
    this.callOff();
    this.isOver = true;
  }
}
