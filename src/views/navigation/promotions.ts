import { oncePerRun } from "~/core/read";
import type { PopupSpam } from "~/model/home/PopupSpam";

interface Promotions {
  /** Whether one has popped up, or a link has come in its place: then no other does. */
  isOver?: boolean;
  /** Whether the release note was shown: a promotion then waits. */
  isAfterReleaseNote?: boolean;
  /** One that gave way to the release note, until the home shell starts again. */
  parked?: PopupSpam;
}

/** What pops up in this run of the app. */
export const promotions = oncePerRun((): Promotions => ({}));
