import { getDocument, type PDFDocumentProxy, PDFWorker } from "pdfjs-dist/legacy/build/pdf.mjs";
import workerSrc from "pdfjs-dist/legacy/build/pdf.worker.min.mjs?url";
import { useEffect, useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { http } from "~/core/http";
import { Loaded } from "~/ui/Loaded";
import { PDFPages } from "./PDFPages";

/** Loads a PDF and shows its pages. */
export function PDFDocument({ url }: { url: string }) {
  const [page] = useState(() => new AbortController());
  const [document] = useState(() => new ApiResponse(() => load(url, page.signal)));
  useEffect(() => () => page.abort(), [page]);
  return <Loaded of={document}>{pdf => <PDFPages document={pdf} />}</Loaded>;
}

async function load(url: string, left: AbortSignal): Promise<PDFDocumentProxy> {
  const data = await http.download(url, left);
  // One of its own for each load: the package would never again ask for one that couldn't be had.
  const thread = new Worker(workerSrc, { type: "module" });
  const task = getDocument({ data, worker: PDFWorker.create({ port: thread }) });
  left.addEventListener("abort", () => void task.destroy().finally(() => thread.terminate()));
  return new Promise((resolve, reject) => {
    thread.addEventListener("error", reject);
    task.promise.then(resolve, reject);
  });
}
