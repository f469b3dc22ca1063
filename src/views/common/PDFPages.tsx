import { ChevronFirst, ChevronLast, ChevronLeft, ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { PDFDocumentProxy } from "pdfjs-dist";
import { useRef, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { PDFPage } from "./PDFPage";
import styles from "./PDFPages.module.css";

/** The pages of a PDF side by side: a swipe, a button or the list of numbers leads from one to another. */
export const PDFPages = observer(function PDFPages({ document }: { document: PDFDocumentProxy }) {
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
        <button type="button" aria-label={text("pdf_first")} disabled={current === 1} onClick={() => go(1)}>
          <ChevronFirst />
        </button>
        <button
          type="button"
          aria-label={text("pdf_previous")}
          disabled={current === 1}
          onClick={() => go(current - 1)}
        >
          <ChevronLeft />
        </button>
        <select
          aria-label={text("pdf_pick")}
          value={current}
          onChange={event => go(Number(event.target.value))}
        >
          {numbers.map(number => (
            <option key={number}>{number}</option>
          ))}
        </select>
        <button
          type="button"
          aria-label={text("pdf_next")}
          disabled={current === last}
          onClick={() => go(current + 1)}
        >
          <ChevronRight />
        </button>
        <button
          type="button"
          aria-label={text("pdf_last")}
          disabled={current === last}
          onClick={() => go(last)}
        >
          <ChevronLast />
        </button>
      </nav>
    </div>
  );
});
