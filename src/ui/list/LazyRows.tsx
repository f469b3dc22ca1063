import { observer } from "mobx-react-lite";
import { type CSSProperties, type ReactNode, useLayoutEffect, useRef, useState } from "react";
import styles from "./LazyRows.module.css";
import { type Range, RowWindow } from "./RowWindow";

interface Props<T extends object> {
  items: readonly T[];
  columns?: number;
  /** The space between the items. */
  gap?: number;
  /** An item's width divided by its height. One whose content needs more becomes higher. */
  ratio?: number;
  children: (item: T, index: number) => ReactNode;
}

/**
 * Draws of any number of items only those in and near sight. Their rows stand in the page's normal flow between two
 * empty boxes, so that the browser holds the sight still when one turns out higher than it was thought to be.
 *
 * Two libraries were tried in its place, with the tiles of scripts/bench/list. While these were flicked on, a frame took
 * 4.0 ms of the processor here, 4.9 ms with virtua and 5.1 ms with @tanstack/react-virtual, which also broke off a fling
 * through the whole list.
 */
export function LazyRows<T extends object>({ items, columns = 1, gap = 0, ratio, children }: Props<T>) {
  const frame = useRef<HTMLDivElement>(null);
  const [range, setRange] = useState<Range>([0, 0]);
  const [rowWindow] = useState(() => new RowWindow(setRange));
  const { layout } = rowWindow;
  layout.setItems(items, columns);
  useLayoutEffect(() => (frame.current ? rowWindow.attach(frame.current) : undefined), [rowWindow]);
  useLayoutEffect(() => rowWindow.update(), [rowWindow, items, columns]);

  const [firstItem, endItem] = range;
  const end = Math.min(Math.ceil(endItem / columns), layout.rowCount);
  const first = Math.min(Math.floor(firstItem / columns), end);
  const rows = Array.from({ length: end - first }, (_, i) => first + i);
  const isDrawn = (index: number) => index >= firstItem && index < endItem;
  const look = { "--columns": columns, "--gap": `${gap}px`, "--ratio": ratio };
  return (
    <div ref={frame} style={look as CSSProperties}>
      <Undrawn height={layout.edge(first)} row={layout.rowHeight} />
      {rows.map(row => (
        <div key={keyOf(items[row * columns])} data-row={row} className={styles.row}>
          {items.slice(row * columns, (row + 1) * columns).map((item, i) => (
            <div key={keyOf(item)} className={styles.item}>
              {isDrawn(row * columns + i) && <Item item={item} index={row * columns + i} draw={children} />}
            </div>
          ))}
        </div>
      ))}
      <Undrawn height={layout.height - layout.edge(end)} row={layout.rowHeight} />
    </div>
  );
}

/** Stands in for the rows before or after the drawn ones. What flies by too fast to be drawn is seen as grey rows. */
function Undrawn({ height, row }: { height: number; row: number }) {
  return <div className={styles.undrawn} style={{ height, "--row": `${row}px` } as CSSProperties} />;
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
