import { observer } from "mobx-react-lite";
import { type CSSProperties, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import styles from "./LazyRows.module.css";
import { RowWindow } from "./RowWindow";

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
 */
export const LazyRows = observer(function LazyRows(props: Props<object>) {
  const { items, columns = 1, gap = 0, ratio, children } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [rowWindow] = useState(() => new RowWindow());
  const { layout } = rowWindow;
  layout.setItems(items, columns);
  useLayoutEffect(() => (frame.current ? rowWindow.attach(frame.current) : undefined), [rowWindow]);
  useLayoutEffect(() => rowWindow.update(), [rowWindow, items, columns]);

  const end = Math.min(rowWindow.range[1], layout.rowCount);
  const first = Math.min(rowWindow.range[0], end);
  const rows = Array.from({ length: end - first }, (_, i) => first + i);
  return (
    <div ref={frame} style={{ "--columns": columns, "--gap": `${gap}px`, "--ratio": ratio } as CSSProperties}>
      <div style={{ height: layout.edge(first) }} />
      {rows.map(row => (
        <div key={keyOf(items[row * columns])} data-row={row} className={styles.row}>
          {items.slice(row * columns, (row + 1) * columns).map((item, i) => (
            <div key={keyOf(item)} className={styles.item}>
              <Item item={item} index={row * columns + i} rowWindow={rowWindow} draw={children} />
            </div>
          ))}
        </div>
      ))}
      <div style={{ height: layout.height - layout.edge(end) }} />
    </div>
  );
}) as <T extends object>(props: Props<T>) => ReactNode;

interface ItemProps {
  item: object;
  index: number;
  rowWindow: RowWindow;
  draw: (item: never, index: number) => ReactNode;
}

/** An item that comes while the list moves is an empty box until it is its turn to be drawn. */
const Item = observer(function Item({ item, index, rowWindow, draw }: ItemProps) {
  const [isWaiting, setWaiting] = useState(() => rowWindow.isMoving);
  useEffect(
    () => (isWaiting ? rowWindow.drawInTurn(() => setWaiting(false)) : undefined),
    [isWaiting, rowWindow],
  );
  if (!isWaiting) return draw(item as never, index);
  const height = `calc(${rowWindow.layout.heightAt(index)}px - var(--gap))`;
  return <div className={styles.waiting} style={{ height }} />;
});

const keys = new WeakMap<object, number>();
let nextKey = 1;

/** Tells items apart, wherever in the list they move. */
function keyOf(item: object): number {
  const key = keys.get(item) ?? nextKey++;
  keys.set(item, key);
  return key;
}
