interface Cut {
  /** A square in the middle of what is seen, with a side of so many CSS pixels. */
  side: number;
}

/** What a video shows now, whole or cut out. The video covers its element. */
export function pictureOf(video: HTMLVideoElement, cut?: Cut): HTMLCanvasElement {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const width = cut ? Math.min(cut.side / scale, videoWidth) : videoWidth;
  const height = cut ? Math.min(cut.side / scale, videoHeight) : videoHeight;
  const canvas = document.createElement("canvas");
  canvas.width = width;
  canvas.height = height;
  const [left, top] = [(videoWidth - width) / 2, (videoHeight - height) / 2];
  canvas.getContext("2d")?.drawImage(video, left, top, width, height, 0, 0, width, height);
  return canvas;
}
