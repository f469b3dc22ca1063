import type { PDFDocumentProxy } from "pdfjs-dist";
import { useEffect, useRef, useState } from "react";
import styles from "./PDFPage.module.css";

/** One drawn page of a PDF, with its text for those who can't see it. */
export function PDFPage({ document, number }: { document: PDFDocumentProxy; number: number }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [words, setWords] = useState("");
  useEffect(() => {
    // It fails when the shopper leaves while it is drawn.
    if (canvas.current) draw(document, number, canvas.current).then(setWords, () => {});
  }, [document, number]);
  return (
    <canvas ref={canvas} className={styles.page}>
      {words}
    </canvas>
  );
}

async function draw(document: PDFDocumentProxy, number: number, canvas: HTMLCanvasElement): Promise<string> {
  const page = await document.getPage(number);
  const width = page.getViewport({ scale: 1 }).width;
  // Sharp even when the shopper looks closer.
  const viewport = page.getViewport({ scale: (canvas.clientWidth / width) * devicePixelRatio * 1.5 });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  await page.render({ canvas, viewport }).promise;
  const { items } = await page.getTextContent();
  return items.map(item => ("str" in item ? item.str : "")).join(" ");
}
