import { ChevronFirst, ChevronLast, ChevronLeft, ChevronRight } from "lucide-react";
import type { PDFDocumentProxy } from "pdfjs-dist";
import { useRef, useState } from "react";
import { PDFPage } from "./PDFPage";
import styles from "./PDFPages.module.css";

/** The pages of a PDF side by side: a swipe, a button or the list of numbers leads from one to another. */
export function PDFPages({ document }: { document: PDFDocumentProxy }) {
  const strip = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(1);
  const last = document.numPages;
  const numbers = Array.from({ length: last }, (_, i) => i + 1);

  const go = (page: number) => strip.current?.children[page - 1]?.scrollIntoView();
  const followScroll = () => {
    const { scrollLeft = 0, clientWidth = 1 } = strip.current ?? {};
    setCurrent(Math.round(scrollLeft / clientWidth) + 1);
  };

  return (
    <div className={styles.viewer}>
      <div ref={strip} className={styles.strip} onScroll={followScroll}>
        {numbers.map(number => (
          <div key={number} className={styles.page}>
            {Math.abs(number - current) <= 1 && <PDFPage document={document} number={number} />}
          </div>
        ))}
      </div>
      <p className={styles.indicator}>
        {current}/{last}
      </p>
      <nav className={styles.buttons}>
        <button type="button" aria-label="First" disabled={current === 1} onClick={() => go(1)}>
          <ChevronFirst />
        </button>
        <button type="button" aria-label="Previous" disabled={current === 1} onClick={() => go(current - 1)}>
          <ChevronLeft />
        </button>
        <select aria-label="Pick a page" value={current} onChange={event => go(Number(event.target.value))}>
          {numbers.map(number => (
            <option key={number}>{number}</option>
          ))}
        </select>
        <button type="button" aria-label="Next" disabled={current === last} onClick={() => go(current + 1)}>
          <ChevronRight />
        </button>
        <button type="button" aria-label="Last" disabled={current === last} onClick={() => go(last)}>
          <ChevronLast />
        </button>
      </nav>
    </div>
  );
}
