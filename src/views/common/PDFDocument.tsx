import { GlobalWorkerOptions, getDocument, type PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import workerSrc from "pdfjs-dist/legacy/build/pdf.worker.min.mjs?url";
import { useEffect, useState } from "react";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { PageSpinner } from "~/ui/Indicator";
import styles from "./PDFDocument.module.css";
import { PDFPages } from "./PDFPages";

GlobalWorkerOptions.workerSrc = workerSrc;

/** Loads a PDF and shows its pages. */
export function PDFDocument({ url }: { url: string }) {
  const [document, setDocument] = useState<PDFDocumentProxy | "failed">();
  useEffect(() => {
    const task = getDocument(url);
    task.promise.then(setDocument, () => setDocument("failed"));
    return () => void task.destroy();
  }, [url]);

  if (!document) return <PageSpinner />;
  if (document !== "failed") return <PDFPages document={document} />;
  return (
    <div className={styles.failed}>
      <EmptyListIcon textKey="some_thing_wrong" />
    </div>
  );
}
