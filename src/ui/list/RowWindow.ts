import { action, makeObservable, observableRef } from "mobx";
import { RowLayout } from "./RowLayout";
import { scrollerOf } from "./ScrollView";

/** How far beyond the screen rows are drawn. */
const AHEAD = 800;
/** How long after its last step the scroll view still counts as moving. */
const REST = 150;
/** From this speed on, in pixels a millisecond, nobody can tell what flies by. */
const FLYING = 7;

/** Follows a scroll view and tells which rows of a long list are to be drawn, and when. */
export class RowWindow {
  readonly layout = new RowLayout();
  /** The first row, and the one after the last. */
  range: [number, number] = [0, 0];
  private frame?: Element;
  private scroller?: Element;
  private top = 0;
  private speed = 0;
  private movedAt = -REST;
  private readonly waiting: (() => void)[] = [];

  constructor() {
    makeObservable<this, "draw">(this, { range: observableRef, draw: action });
  }

  get isMoving(): boolean {
    return performance.now() - this.movedAt < REST;
  }

  /** Follows the scroll view around the element that holds the rows. Returns how to stop that. */
  attach(frame: Element): () => void {
    const scroller = scrollerOf(frame);
    if (!scroller) throw new Error("Lazy rows stand in a ScrollView.");
    this.frame = frame;
    this.scroller = scroller;
    const sizes = new ResizeObserver(() => this.update());
    sizes.observe(frame);
    sizes.observe(scroller);
    const move = () => this.move();
    scroller.addEventListener("scroll", move, { passive: true });
    this.update();
    return () => {
      sizes.disconnect();
      scroller.removeEventListener("scroll", move);
    };
  }

  /** Sees to it that all rows in sight are drawn. Those that were left behind go when others come. */
  update(): void {
    const [first, end] = this.findRange();
    if (first < this.range[0] || end > this.range[1]) this.draw();
  }

  /**
   * Draws one item in each frame, so that the list keeps moving smoothly, and none while it flies. Returns how to give
   * it up.
   */
  drawInTurn(draw: () => void): () => void {
    this.waiting.push(draw);
    if (this.waiting.length === 1) requestAnimationFrame(this.takeTurn);
    return () => {
      const place = this.waiting.indexOf(draw);
      if (place >= 0) this.waiting.splice(place, 1);
    };
  }

  private readonly takeTurn = () => {
    if (!this.isMoving || this.speed < FLYING) {
      this.waiting.shift()?.();
    }
    if (this.waiting.length > 0) requestAnimationFrame(this.takeTurn);
  };

  private move(): void {
    const { top } = this;
    const now = performance.now();
    this.update();
    this.speed = Math.abs(this.top - top) / (now - this.movedAt);
    this.movedAt = now;
  }

  private draw(): void {
    this.measure();
    this.range = this.findRange();
  }

  private findRange(): [number, number] {
    if (!this.frame || !this.scroller) return [0, 0];
    this.top = this.scroller.getBoundingClientRect().top - this.frame.getBoundingClientRect().top;
    return this.layout.between(this.top - AHEAD, this.top + this.scroller.clientHeight + AHEAD);
  }

  private measure(): void {
    for (const element of this.frame?.querySelectorAll<HTMLElement>(":scope > [data-row]") ?? []) {
      this.layout.measure(Number(element.dataset.row), element.getBoundingClientRect().height);
    }
  }
}
