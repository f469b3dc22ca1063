import { observer } from "mobx-react-lite";
import type { CSSProperties } from "react";
import { isNullOrEmpty } from "~/core/utility";
import { imageAddress } from "./imageAddress";
import { KeptImage } from "./KeptImage";
import { NoImage } from "./NoImage";

interface Props {
  /** An address, the path of a picture of the back end, or the picture itself as a data URL. */
  image: string | undefined;
  /** Without a size, the picture fills the element around it. */
  width?: CSSProperties["width"];
  height?: CSSProperties["height"];
  fit?: CSSProperties["objectFit"];
  alignment?: CSSProperties["objectPosition"];
  /** What the picture says, where no text beside it does. */
  alt?: string;
}

/** A picture of the back end. One that was seen before comes from the device. */
export const CustomNetworkImage = observer(function CustomNetworkImage(props: Props) {
  const { image, width = "100%", height = "100%", fit = "contain", alignment, alt = "" } = props;
  const style = { width, height, objectFit: fit, objectPosition: alignment };
  if (isNullOrEmpty(image)) return <NoImage alt={alt} style={style} />;
  const address = imageAddress(image);
  return <KeptImage key={address} address={address} alt={alt} style={style} />;
});
