import { AppBar } from "~/ui/AppBar";

/** A title over an empty page. */
export function PDFPreview({ title }: { title: string; url: string }) {
  return <AppBar title={title} />;
}
