import { GlobalWorkerOptions, getDocument, type PDFDocumentProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import workerSrc from "pdfjs-dist/legacy/build/pdf.worker.min.mjs?url";
import { useEffect, useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { http } from "~/core/http";
import { Loaded } from "~/ui/Loaded";
import { PDFPages } from "./PDFPages";

GlobalWorkerOptions.workerSrc = workerSrc;

/** Loads a PDF and shows its pages. */
export function PDFDocument({ url }: { url: string }) {
  const [page] = useState(() => new AbortController());
  const [document] = useState(() => new ApiResponse(() => load(url, page.signal)));
  useEffect(() => () => page.abort(), [page]);
  return <Loaded of={document}>{pdf => <PDFPages document={pdf} />}</Loaded>;
}

async function load(url: string, left: AbortSignal): Promise<PDFDocumentProxy> {
  const task = getDocument({ data: await http.download(url, left) });
  left.addEventListener("abort", () => void task.destroy());
  return task.promise;
}
