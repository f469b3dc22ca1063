/** Photographs are what a shop's pictures are: many colours, to be decoded. */
export function drawPictures(count: number): Promise<string[]> {
  return Promise.all(Array.from({ length: count }, (_, i) => drawPicture(i)));
}

async function drawPicture(seed: number): Promise<string> {
  const canvas = new OffscreenCanvas(320, 320);
  const brush = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
  for (let i = 0; i < 40; i++) {
    // The seed shifts hue and place, so that each picture differs, while the lightness climbs from
    // 30% to 69%.
    brush.fillStyle = `hsl(${(seed * 47 + i * 9) % 360} 60% ${30 + i}%)`;
    brush.fillRect((i * 67) % 320, (i * 41 + seed * 5) % 320, 90, 60);
  }
  // The address holds its picture in memory until it is revoked or the page goes.
  return URL.createObjectURL(await canvas.convertToBlob({ type: "image/jpeg" }));
}
