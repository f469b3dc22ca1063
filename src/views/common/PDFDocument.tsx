import {
  GlobalWorkerOptions,
  getDocument,
  type PDFDocumentLoadingTask,
  type PDFDocumentProxy,
} from "pdfjs-dist/legacy/build/pdf.mjs";
import workerSrc from "pdfjs-dist/legacy/build/pdf.worker.min.mjs?url";
import { useEffect, useState } from "react";
import { http } from "~/core/http";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { PageSpinner } from "~/ui/Indicator";
import styles from "./PDFDocument.module.css";
import { PDFPages } from "./PDFPages";

GlobalWorkerOptions.workerSrc = workerSrc;

/** Loads a PDF and shows its pages. */
export function PDFDocument({ url }: { url: string }) {
  const [document, setDocument] = useState<PDFDocumentProxy | "failed">();
  useEffect(() => {
    let task: PDFDocumentLoadingTask | undefined;
    let isLeft = false;
    const load = async () => {
      const data = await http.download(url);
      if (isLeft) return;
      task = getDocument({ data });
      setDocument(await task.promise);
    };
    load().catch(() => setDocument("failed"));
    return () => {
      isLeft = true;
      void task?.destroy();
    };
  }, [url]);

  if (!document) return <PageSpinner />;
  if (document !== "failed") return <PDFPages document={document} />;
  return (
    <div className={styles.failed}>
      <EmptyListIcon textKey="some_thing_wrong" />
    </div>
  );
}
