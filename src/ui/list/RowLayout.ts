/** How high a row is thought to be before any was drawn. */
const GUESS = 250;

/**
 * Where the rows of a long list stand. One that was never drawn counts as high as the first drawn ones were on average;
 * that never changes, or rows would move under the shopper's eyes.
 */
export class RowLayout {
  private items: readonly object[] = [];
  private columns = 1;
  /** Known by the first item of the row, so that they outlast changes of the list. */
  private readonly heights = new WeakMap<object, number>();
  private average?: number;
  /** The upper edge of each row, and the lower edge of the last. */
  private edges?: number[];

  setItems(items: readonly object[], columns: number): void {
    if (items === this.items && columns === this.columns) return;
    this.items = items;
    this.columns = columns;
    this.edges = undefined;
  }

  get rowCount(): number {
    return Math.ceil(this.items.length / this.columns);
  }

  /** How high a row is that was never drawn. */
  get rowHeight(): number {
    return this.average ?? GUESS;
  }

  /** Whether nothing is known of the rows' height yet. */
  get isGuessed(): boolean {
    return this.average === undefined;
  }

  get height(): number {
    return this.edge(this.rowCount);
  }

  /** Takes note of how high the drawn rows are, from a first one on. */
  measure(first: number, heights: number[]): void {
    if (heights.length === 0) return;
    if (this.average === undefined) {
      this.average = heights.reduce((sum, height) => sum + height) / heights.length;
      this.edges = undefined;
    }
    heights.forEach((height, i) => {
      const item = this.items[(first + i) * this.columns];
      if (!item || Math.abs(height - this.heightOf(item)) < 0.1) return;
      this.heights.set(item, height);
      this.edges = undefined;
    });
  }

  /** The items that reach between two heights: the first, and the one after the last. */
  between(top: number, bottom: number): [number, number] {
    if (bottom < 0) return [0, 0];
    if (top > this.height) return [this.items.length, this.items.length];
    const end = (this.findRow(bottom) + 1) * this.columns;
    return [this.findRow(top) * this.columns, Math.min(end, this.items.length)];
  }

  /** How far the upper edge of a row lies below that of the list. */
  edge(row: number): number {
    this.edges ??= this.findEdges();
    return this.edges[row];
  }

  private findEdges(): number[] {
    const edges = [0];
    for (let row = 0; row < this.rowCount; row++) {
      edges.push(edges[row] + this.heightOf(this.items[row * this.columns]));
    }
    return edges;
  }

  private heightOf(firstItem: object): number {
    return this.heights.get(firstItem) ?? this.rowHeight;
  }

  /** The last row that begins above a height. */
  private findRow(height: number): number {
    let [low, high] = [0, Math.max(0, this.rowCount - 1)];
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if (this.edge(middle) <= height) low = middle;
      else high = middle - 1;
    }
    return low;
  }
}
