import { lazy, Suspense } from "react";
import { AppBar } from "~/ui/AppBar";
import { PageSpinner } from "~/ui/Indicator";
import { WebPage } from "./WebPage";

const PDFDocument = lazy(async () => ({ default: (await import("./PDFDocument")).PDFDocument }));

/** A web page or a PDF under a title. */
export function ShowWebView({ title, url }: { title: string; url: string }) {
  return (
    <>
      <AppBar title={title} />
      {url.endsWith(".pdf") ? (
        <Suspense fallback={<PageSpinner />}>
          <PDFDocument url={url} />
        </Suspense>
      ) : (
        <WebPage url={url} title={title} />
      )}
    </>
  );
}
