/** What is so on purpose. The test fails until what is mended has left the list. */
export const knownFaults = ["/pdf_preview: blank"];
