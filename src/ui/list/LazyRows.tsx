import { startTransition } from "react";
import { observer } from "mobx-react-lite";
import { type CSSProperties, type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import styles from "./LazyRows.module.css";
import { RowLayout } from "./RowLayout";
import { scrollerOf } from "./ScrollView";

/** How far beyond the screen rows are drawn, so that a fling meets no gap. */
const AHEAD = 500;

interface Props<T extends object> {
  items: readonly T[];
  columns?: number;
  /** The space between the items. */
  gap?: number;
  /** The least height of an item, as its width divided by it. */
  ratio?: number;
  /** Runs whenever the end of the items is near. */
  onEndNear?: () => void;
  children: (item: T, index: number) => ReactNode;
}

/**
 * Draws of any number of items only those in and near sight. They stand in the page's normal flow between two empty
 * boxes, so that the browser holds the sight still when a row turns out higher than it was thought to be.
 */
export function LazyRows<T extends object>(props: Props<T>) {
  const { items, columns = 1, gap = 0, ratio, onEndNear, children } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [layout] = useState(() => new RowLayout());
  const [[first, last], setRange] = useState<[number, number]>([0, 0]);
  layout.setItems(items, columns);
  const end = Math.min(last, layout.rowCount);

  const update = useEffectEvent(() => {
    const rows = frame.current;
    const scroller = rows && scrollerOf(rows);
    if (!scroller) return;
    const top = scroller.getBoundingClientRect().top - rows.getBoundingClientRect().top;
    const bottom = top + scroller.clientHeight;
    const next = layout.between(top - AHEAD, bottom + AHEAD);
    const overlaps = next[0] < last && next[1] > first;
    const wider: [number, number] = overlaps ? [Math.min(first, next[0]), Math.max(last, next[1])] : next;
    if (wider[0] !== first || wider[1] !== last) startTransition(() => setRange(wider));
    else if (next[0] !== first || next[1] !== last) {
      for (let row = first; row < end; row++) {
        layout.measure(row, rows.children[row - first + 1].getBoundingClientRect().height);
      }
      startTransition(() => setRange(layout.between(top - AHEAD, bottom + AHEAD)));
    }
    if (bottom + 2 * AHEAD > layout.height) onEndNear?.();
  });

  useEffect(() => update(), [items, columns]);
  useEffect(() => {
    const rows = frame.current;
    const scroller = rows && scrollerOf(rows);
    if (!scroller) return;
    const sizes = new ResizeObserver(() => update());
    sizes.observe(rows);
    sizes.observe(scroller);
    const follow = () => update();
    scroller.addEventListener("scroll", follow, { passive: true });
    return () => {
      sizes.disconnect();
      scroller.removeEventListener("scroll", follow);
    };
  }, []);

  const drawn = Array.from({ length: Math.max(0, end - first) }, (_, i) => first + i);
  return (
    <div ref={frame} style={{ "--columns": columns, "--gap": `${gap}px`, "--ratio": ratio } as CSSProperties}>
      <div style={{ height: layout.edge(Math.min(first, end)) }} />
      {drawn.map(row => (
        <div key={keyOf(items[row * columns])} className={styles.row}>
          {items.slice(row * columns, (row + 1) * columns).map((item, i) => (
            <div key={keyOf(item)} className={styles.item}>
              <Item item={item} index={row * columns + i} draw={children} />
            </div>
          ))}
        </div>
      ))}
      <div style={{ height: layout.height - layout.edge(end) }} />
    </div>
  );
}

interface ItemProps {
  item: object;
  index: number;
  draw: (item: never, index: number) => ReactNode;
}

/** Drawn again only when it changes, not when others come and go. */
const Item = observer(function Item({ item, index, draw }: ItemProps) {
  return draw(item as never, index);
});

const keys = new WeakMap<object, number>();
let nextKey = 1;

/** Tells items apart, wherever in the list they move. */
function keyOf(item: object): number {
  const key = keys.get(item) ?? nextKey++;
  keys.set(item, key);
  return key;
}
