import { lost } from "~/core/Answer";
import type { ResponseCart } from "~/model/cart/ResponseCart";

/** Milliseconds after the last of several taps. */
const PAUSE = 1000;

/** When the cart is saved: one request after the other, and changes that come together as one. */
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

  /** Saves a moment after the last of several calls. */
  saveSoon(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.saveNow(), PAUSE);
    return new Promise(resolve => this.waiting.push(resolve));
  }

  saveNow(): Promise<ResponseCart> {
    clearTimeout(this.timer);
    this.nextSave ??= this.saveNext();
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

  private saveNext(): Promise<ResponseCart> {
    const saved = this.last.then(() => {
      this.nextSave = undefined;
      return this.isOver ? lost() : this.save();
    });
    this.last = saved.catch(() => {});
    return saved;
  }
}
