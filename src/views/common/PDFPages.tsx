/*
 * Keeps one page number as the state that the pager, the indicator, the four buttons and the list
 * all read and set. Every page of the document has its place in the pager, but only those near the
 * current one are drawn, which keeps a long PDF from rendering all its canvases at once.
 */
import { ChevronFirst, ChevronLast, ChevronLeft, ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { PDFDocumentProxy } from "pdfjs-dist";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { Pager } from "~/ui/Pager";
import { Zoomable } from "~/ui/Zoomable";
import { PDFPage } from "./PDFPage";
import styles from "./PDFPages.module.css";

/** The pages of a PDF side by side: a swipe, a button or the list of numbers leads from one to another. */
export const PDFPages = observer(function PDFPages({ document }: { document: PDFDocumentProxy }) {
  // Counts from 1 as PDF pages do, while the Pager counts from 0. Page 3 is therefore index 2, and
  // both directions are converted where the Pager is used.
  const [current, setCurrent] = useState(1);
  const last = document.numPages;
  const numbers = Array.from({ length: last }, (_, i) => i + 1);

  // Draws the current page and its direct neighbours, so a swipe finds the next one there: on page
  // 5 these are 4, 5 and 6. The others keep an empty Zoomable, as the pager's index would no
  // longer match the page number without it. The buttons are disabled at either end, which keeps
  // the number between 1 and the last page. An option without a value reports its text, and that
  // is turned back into a number.
  return (
    <div className={styles.viewer}>
      <Pager index={current - 1} onSelect={index => setCurrent(index + 1)}>
        {numbers.map(number => (
          <Zoomable key={number}>
            {Math.abs(number - current) <= 1 && <PDFPage document={document} number={number} />}
          </Zoomable>
        ))}
      </Pager>
      <p className={styles.indicator}>
        {current}/{last}
      </p>
      <nav className={styles.buttons}>
        <button
          type="button"
          aria-label={text("pdf_first")}
          disabled={current === 1}
          onClick={() => setCurrent(1)}
        >
          <ChevronFirst />
        </button>
        <button
          type="button"
          aria-label={text("pdf_previous")}
          disabled={current === 1}
          onClick={() => setCurrent(current - 1)}
        >
          <ChevronLeft />
        </button>
        <select
          aria-label={text("pdf_pick")}
          value={current}
          onChange={event => setCurrent(Number(event.target.value))}
        >
          {numbers.map(number => (
            <option key={number}>{number}</option>
          ))}
        </select>
        <button
          type="button"
          aria-label={text("pdf_next")}
          disabled={current === last}
          onClick={() => setCurrent(current + 1)}
        >
          <ChevronRight />
        </button>
        <button
          type="button"
          aria-label={text("pdf_last")}
          disabled={current === last}
          onClick={() => setCurrent(last)}
        >
          <ChevronLast />
        </button>
      </nav>
    </div>
  );
});
