import { AppBar } from "~/ui/AppBar";
import { lazyView } from "~/ui/lazyView";
import { WebPage } from "./WebPage";

const PDFDocument = lazyView(async () => (await import("./PDFDocument")).PDFDocument);

/** A web page or a PDF under a title. */
export function ShowWebView({ title, url }: { title: string; url: string }) {
  return (
    <>
      <AppBar title={title} />
      {url.endsWith(".pdf") ? <PDFDocument url={url} /> : <WebPage url={url} title={title} />}
    </>
  );
}
