import type { CSSProperties } from "react";
import { CustomNetworkImage } from "./CustomNetworkImage";

interface Options {
  boxFit?: CSSProperties["objectFit"];
  fromDetail?: boolean;
  /** Whether a frame lies over the picture, which then keeps away from it. */
  hasFrame?: boolean;
  padding?: CSSProperties["padding"];
}

/** A product's picture with the room around it that its place asks for. */
export function renderOnlineImage(image: string | undefined, options: Options = {}) {
  const { boxFit, fromDetail = false, hasFrame = false, padding = 0 } = options;
  return (
    <div style={{ height: "100%", padding: hasFrame && !fromDetail ? 7 : padding }}>
      <CustomNetworkImage image={image} fit={boxFit} />
    </div>
  );
}
