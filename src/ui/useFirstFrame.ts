import { useEffect, useState } from "react";

/** True until the component's first frame is on the screen: what is heavy to draw can wait that long. */
export function useFirstFrame(): boolean {
  const [isFirst, setFirst] = useState(true);
  useEffect(() => {
    let timer = 0;
    // The task after a frame's callbacks runs when the frame is painted.
    const frame = requestAnimationFrame(() => {
      timer = window.setTimeout(() => setFirst(false));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isFirst;
}
