/** How high a row is thought to be before any was drawn. */
const GUESS = 250;

/** Where the rows of a long list stand. One that was never drawn counts as high as the others are on average. */
export class RowLayout {
  private items: readonly object[] = [];
  private columns = 1;
  /** Known by the first item of the row, so that they outlast changes of the list. */
  private readonly heights = new WeakMap<object, number>();
  private sum = 0;
  private measured = 0;
  /** The upper edge of each row, and the lower edge of the last. */
  private edges: number[] | undefined;

  setItems(items: readonly object[], columns: number): void {
    if (items === this.items && columns === this.columns) return;
    this.items = items;
    this.columns = columns;
    this.edges = undefined;
  }

  get rowCount(): number {
    return Math.ceil(this.items.length / this.columns);
  }

  get height(): number {
    return this.edge(this.rowCount);
  }

  /** Takes note of how high a drawn row is. */
  measure(row: number, height: number): void {
    const item = this.items[row * this.columns];
    const known = this.heights.get(item);
    if (known === height) return;
    this.heights.set(item, height);
    this.sum += height - (known ?? 0);
    if (known === undefined) this.measured++;
    this.edges = undefined;
  }

  /** The rows that reach between two heights: the first, and the one after the last. */
  between(top: number, bottom: number): [number, number] {
    if (bottom < 0 || top > this.height) return [0, 0];
    return [this.findRow(top), Math.min(this.findRow(bottom) + 1, this.rowCount)];
  }

  /** How far the upper edge of a row lies below that of the list. */
  edge(row: number): number {
    this.edges ??= this.findEdges();
    return this.edges[row];
  }

  /** How high the row of an item is. */
  heightAt(item: number): number {
    const row = Math.floor(item / this.columns);
    return this.edge(row + 1) - this.edge(row);
  }

  private findEdges(): number[] {
    const average = this.measured > 0 ? this.sum / this.measured : GUESS;
    const edges = [0];
    for (let row = 0; row < this.rowCount; row++) {
      edges.push(edges[row] + (this.heights.get(this.items[row * this.columns]) ?? average));
    }
    return edges;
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
