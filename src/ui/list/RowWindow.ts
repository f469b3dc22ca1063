import { RowLayout } from "./RowLayout";
import { scrollerOf } from "./ScrollView";

/** How far beyond the screen items are drawn. More of them would slow every frame down. */
const AHEAD = 500;
/** From this speed on, in pixels a millisecond, nobody can tell what flies by. */
const FLYING = 6;
/** How long after its last step a scroll view has come to rest. */
const REST = 100;

/** The first item or row, and the one after the last. */
export type Range = [first: number, end: number];

/** Follows a scroll view and tells which items of a long list are to be drawn. */
export class RowWindow {
  readonly layout = new RowLayout();
  private drawn: Range = [0, 0];
  private frame?: Element;
  private scroller?: Element;
  /** How far the list is scrolled, and since when. */
  private top = 0;
  private time = 0;
  private isFlying = false;
  private landing?: ReturnType<typeof setTimeout>;
  private nextFrame = 0;

  constructor(private readonly show: (range: Range) => void) {}

  /** Follows the scroll view around the element that holds the rows. Returns how to stop that. */
  attach(frame: Element): () => void {
    const scroller = scrollerOf(frame);
    if (!scroller) throw new Error("Lazy rows stand in a ScrollView.");
    this.frame = frame;
    this.scroller = scroller;
    const update = () => this.update();
    const follow = () => this.follow();
    const sizes = new ResizeObserver(update);
    sizes.observe(frame);
    sizes.observe(scroller);
    scroller.addEventListener("scroll", follow, { passive: true });
    update();
    return () => {
      sizes.disconnect();
      scroller.removeEventListener("scroll", follow);
      clearTimeout(this.landing);
      cancelAnimationFrame(this.nextFrame);
    };
  }

  /** Sees to it that all items in sight are drawn, and then, one a frame, those near it. */
  update(): void {
    if (this.isFlying || !this.scroller) return;
    const { isGuessed } = this.layout;
    this.locate();
    this.measure();
    const range = extend(this.drawn, this.itemsWithin(0), this.itemsWithin(AHEAD));
    const isDrawn = range[0] === this.drawn[0] && range[1] === this.drawn[1];
    // Once the first rows are drawn, the others can be told to be as high.
    if (isDrawn && isGuessed === this.layout.isGuessed) return;
    this.drawn = range;
    this.show([...range]);
    cancelAnimationFrame(this.nextFrame);
    this.nextFrame = requestAnimationFrame(() => this.update());
  }

  /** Draws nothing while the list flies by, so that it flies smoothly. */
  private follow(): void {
    const { top, time } = this;
    this.locate();
    this.time = performance.now();
    this.isFlying = Math.abs(this.top - top) >= FLYING * (this.time - time);
    clearTimeout(this.landing);
    if (this.isFlying) this.landing = setTimeout(() => this.land(), REST);
    else this.update();
  }

  private land(): void {
    this.isFlying = false;
    this.update();
  }

  private locate(): void {
    if (!this.frame || !this.scroller) return;
    this.top = this.scroller.getBoundingClientRect().top - this.frame.getBoundingClientRect().top;
  }

  private itemsWithin(distance: number): Range {
    const height = this.scroller?.clientHeight ?? 0;
    return this.layout.between(this.top - distance, this.top + height + distance);
  }

  private measure(): void {
    const rows = [...(this.frame?.querySelectorAll<HTMLElement>(":scope > [data-row]") ?? [])];
    const heights = rows.map(row => row.getBoundingClientRect().height);
    this.layout.measure(Number(rows[0]?.dataset.row), heights);
  }
}

/** What to draw next: all that is in sight, or else one more of what is near. What was left behind goes then. */
function extend(drawn: Range, seen: Range, near: Range): Range {
  const first = Math.max(drawn[0], near[0]);
  const end = Math.min(drawn[1], near[1]);
  if (first > seen[1] || end < seen[0] || first >= end) return seen;
  if (first > seen[0] || end < seen[1]) return [Math.min(first, seen[0]), Math.max(end, seen[1])];
  if (end < near[1]) return [first, end + 1];
  if (first > near[0]) return [first - 1, end];
  return drawn;
}
