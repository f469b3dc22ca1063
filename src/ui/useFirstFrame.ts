import { useEffect, useState } from "react";
import { whenPainted } from "~/platform/idle";

/** True until the component's first frame is on the screen: what is heavy to draw can wait that long. */
export function useFirstFrame(): boolean {
  const [isFirst, setFirst] = useState(true);
  useEffect(() => void whenPainted().then(() => setFirst(false)), []);
  return isFirst;
}
