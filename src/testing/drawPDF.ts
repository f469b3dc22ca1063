/** A PDF with one word on each page. Its readers find the objects without a table of their places. */
export function drawPDF(words: string[]): string {
  const kids = words.map((_, i) => `${2 * i + 3} 0 R`).join(" ");
  const pages = words.map((word, i) => {
    const text = `BT /F 24 Tf 72 700 Td (${word}) Tj ET`;
    const font = "/Font << /F << /Type /Font /Subtype /Type1 /BaseFont /Helvetica >> >>";
    return `${2 * i + 3} 0 obj << /Type /Page /Parent 2 0 R /Resources << ${font} >> /Contents ${2 * i + 4} 0 R >> endobj
${2 * i + 4} 0 obj << /Length ${text.length} >> stream
${text}
endstream endobj`;
  });
  return `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count ${words.length} /Kids [${kids}] /MediaBox [0 0 595 842] >> endobj
${pages.join("\n")}
trailer << /Root 1 0 R >>
%%EOF`;
}
