import { inSpareTime } from "~/platform/idle";
import { RowLayout } from "./RowLayout";
import { scrollerOf } from "./ScrollView";

/** How far beyond the screen items are drawn. More of them would slow every frame down. */
const AHEAD = 500;
/** From this speed on, in pixels a millisecond, nobody can tell what flies by. */
const FLYING = 12;
/** How long after its last step a scroll view has come to rest. */
const REST = 100;
/** The milliseconds that a slow phone takes to draw one item. */
const ONE_ITEM = 8;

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
  private isGoingDown = true;
  private isMoving = false;
  private isFlying = false;
  private rest?: ReturnType<typeof setTimeout>;
  private cancelDrawing?: () => void;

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
      this.stop();
    };
  }

  /** Sees to it that all items in sight are drawn, and then those near it, whenever the phone has time for one. */
  update(): void {
    if (this.isMoving) this.drawSoon();
    else this.draw();
  }

  /** Draws nothing while the list flies by, so that it flies smoothly. With its first step it is put into its place. */
  private follow(): void {
    const { top, time } = this;
    this.locate();
    this.time = performance.now();
    if (time === 0) {
      this.draw();
      return;
    }
    this.isGoingDown = this.top >= top;
    this.isMoving = true;
    this.isFlying = Math.abs(this.top - top) >= FLYING * (this.time - time);
    clearTimeout(this.rest);
    this.rest = setTimeout(() => this.land(), REST);
    this.drawSoon();
  }

  private land(): void {
    this.isMoving = false;
    this.isFlying = false;
    this.draw();
  }

  /** React takes the list from its scroll view and puts it back when it hides a page for a moment. */
  private stop(): void {
    clearTimeout(this.rest);
    this.isMoving = false;
    this.isFlying = false;
    this.cancelDrawing?.();
    this.cancelDrawing = undefined;
  }

  private drawSoon(): void {
    this.cancelDrawing ??= inSpareTime(ONE_ITEM, () => {
      this.cancelDrawing = undefined;
      if (!this.isFlying) this.draw();
    });
  }

  private draw(): void {
    if (!this.scroller) return;
    const { isGuessed } = this.layout;
    this.locate();
    this.measure();
    const range = this.extend(this.itemsWithin(0), this.itemsWithin(AHEAD));
    const isDrawn = range[0] === this.drawn[0] && range[1] === this.drawn[1];
    // Once the first rows are drawn, the others can be told to be as high.
    if (isDrawn && isGuessed === this.layout.isGuessed) return;
    this.drawn = range;
    this.show([...range]);
    this.drawSoon();
  }

  /** What to draw next, without what was left behind: at rest all that is in sight, or else one more item. */
  private extend(seen: Range, near: Range): Range {
    let first = Math.max(this.drawn[0], near[0]);
    let end = Math.min(this.drawn[1], near[1]);
    const isAway = first > seen[1] || end < seen[0] || first >= end;
    if (isAway) first = end = seen[this.isGoingDown ? 1 : 0];
    const isComplete = first <= seen[0] && end >= seen[1];
    if (!this.isMoving && !isComplete) return [Math.min(first, seen[0]), Math.max(end, seen[1])];
    for (const [from, to] of [seen, near]) {
      if (end < to && (this.isGoingDown || first <= from)) return [first, end + 1];
      if (first > from) return [first - 1, end];
    }
    return [first, end];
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
