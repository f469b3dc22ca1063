import type { Page } from "playwright";

/** A picture on the sheet is half as wide as a phone. */
const WIDTH = 195;
const COLUMNS = 16;
const GAP = 12;

/** One picture of many, side by side, each under its name. */
export async function drawSheet(phone: Page, pictures: Map<string, Buffer>): Promise<Buffer> {
  const figures = [...pictures].map(
    ([name, picture]) =>
      `<figure>${name}<img src="data:image/png;base64,${picture.toString("base64")}"></figure>`,
  );
  const columns = Math.min(COLUMNS, pictures.size);
  await phone.setViewportSize({ width: columns * (WIDTH + GAP) + GAP, height: 100 });
  const html = `
    <style>
      body { display: flex; flex-wrap: wrap; gap: ${GAP}px; margin: ${GAP}px; background: #ccc; font: 11px sans-serif; }
      figure { width: ${WIDTH}px; margin: 0; overflow: hidden; white-space: nowrap; }
      img { display: block; width: 100%; }
    </style>
    ${figures.join("")}`;
  // A busy machine takes its time, and what the test has found is told only afterwards.
  await phone.setContent(html, { timeout: 0 });
  return phone.screenshot({ fullPage: true, timeout: 0 });
}
