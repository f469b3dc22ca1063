// Being written.
export function PDFPreview() {
  return null;
}
