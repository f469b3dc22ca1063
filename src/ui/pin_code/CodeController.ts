import { makeAutoObservable } from "mobx";
import { Announcement } from "~/core/events";

/** What a code field holds. Who made it may read and clear it. */
export class CodeController {
  text = "";
  /** How often it was emptied for another try. */
  clears = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setText(text: string): void {
    this.text = text;
  }

  clear(): void {
    this.text = "";
    this.clears += 1;
  }
}

/** Makes a code field shake, or stops that. */
export class ErrorAnimationController extends Announcement<"shake" | "clear"> {}
