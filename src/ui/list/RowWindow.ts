import { RowLayout } from "./RowLayout";
import { scrollerOf } from "./ScrollView";

/** How far beyond the screen rows are drawn. More of them would slow every frame down. */
const AHEAD = 500;
/** From this speed on, in pixels a millisecond, nobody can tell what flies by. */
const FLYING = 6;
/** How long after its last step a scroll view has come to rest. */
const REST = 100;

/** The first row, and the one after the last. */
export type RowRange = [first: number, end: number];

/** Follows a scroll view and tells which rows of a long list are to be drawn. */
export class RowWindow {
  readonly layout = new RowLayout();
  private range: RowRange = [0, 0];
  private frame?: Element;
  private scroller?: Element;
  /** How far the list is scrolled, and since when. */
  private top = 0;
  private time = 0;
  private landing?: ReturnType<typeof setTimeout>;

  constructor(private readonly show: (range: RowRange) => void) {}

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
    };
  }

  /** Sees to it that all rows in sight are drawn. Those that were left behind go when others come. */
  update(): void {
    const [first, end] = this.findRange();
    const isDrawn = first >= this.range[0] && end <= this.range[1];
    // Once the first rows are drawn, the others can be told to be as high.
    if (isDrawn && (end === 0 || !this.layout.isGuessed)) return;
    this.measure();
    this.range = this.findRange();
    this.show(this.range);
  }

  /** Draws nothing while the list flies by, so that it flies smoothly. */
  private follow(): void {
    const { top, time } = this;
    this.findRange();
    this.time = performance.now();
    clearTimeout(this.landing);
    if (Math.abs(this.top - top) < FLYING * (this.time - time)) this.update();
    else this.landing = setTimeout(() => this.update(), REST);
  }

  private findRange(): RowRange {
    if (!this.frame || !this.scroller) return [0, 0];
    this.top = this.scroller.getBoundingClientRect().top - this.frame.getBoundingClientRect().top;
    return this.layout.between(this.top - AHEAD, this.top + this.scroller.clientHeight + AHEAD);
  }

  private measure(): void {
    const rows = [...(this.frame?.querySelectorAll<HTMLElement>(":scope > [data-row]") ?? [])];
    const heights = rows.map(row => row.getBoundingClientRect().height);
    this.layout.measure(Number(rows[0]?.dataset.row), heights);
  }
}
