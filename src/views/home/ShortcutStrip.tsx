import { type UIEvent, useState } from "react";
import { Dots } from "~/ui/Dots";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./ShortcutStrip.module.css";

interface Shortcut {
  id: number;
  image: string;
  name: string;
  open: () => void;
}

const PER_PAGE = 8;

interface Props {
  shortcuts: Shortcut[];
  /** Whether they stand in a single row on a tablet. */
  isLow?: boolean;
}

/** Pictures with their names, in two rows that scroll sideways. */
export function ShortcutStrip({ shortcuts, isLow }: Props) {
  /** The dot that is lit: 0, or 1 from the middle of the strip on. */
  const [page, setPage] = useState(0);
  const pages = Math.ceil(shortcuts.length / PER_PAGE);
  const followScroll = ({ currentTarget: strip }: UIEvent) => {
    setPage(strip.scrollLeft >= (strip.scrollWidth - strip.clientWidth) / 2 ? 1 : 0);
  };
  return (
    <>
      <div className={styles.strip} onScroll={followScroll}>
        <div className={isLow ? styles.low : styles.shortcuts}>
          {shortcuts.map(({ id, image, name, open }) => (
            <button type="button" key={id} className={styles.item} onClick={open}>
              <span className={styles.picture}>
                <CustomNetworkImage image={image} />
              </span>
              <span className={styles.name}>{name}</span>
            </button>
          ))}
        </div>
      </div>
      {pages > 1 && <Dots count={pages} current={page} />}
    </>
  );
}

/** Keeps the place of such a strip. */
export function ShortcutStripPlace() {
  return (
    <div className={styles.strip}>
      <div className={styles.shortcuts}>
        {Array.from({ length: 10 }, (_, i) => (
          <div key={i} className={styles.place} />
        ))}
      </div>
    </div>
  );
}
