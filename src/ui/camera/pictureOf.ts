interface Cut {
  /** A square in the middle of what is seen, with a side of so many CSS pixels. */
  side: number;
}

/** What a video shows now, whole or cut out. The video covers its element. */
export function pictureOf(video: HTMLVideoElement, cut?: Cut): HTMLCanvasElement {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const side = cut ? Math.round(cut.side / scale) : Number.POSITIVE_INFINITY;
  const [width, height] = [Math.min(side, videoWidth), Math.min(side, videoHeight)];
  const canvas = document.createElement("canvas");
  canvas.width = width;
  canvas.height = height;
  // Between two pixels, the bars of a code would run into each other.
  const [left, top] = [Math.floor((videoWidth - width) / 2), Math.floor((videoHeight - height) / 2)];
  canvas.getContext("2d")?.drawImage(video, left, top, width, height, 0, 0, width, height);
  return canvas;
}
