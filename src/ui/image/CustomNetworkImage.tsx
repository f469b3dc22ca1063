import { Shapes } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { CSSProperties } from "react";
import { isNullOrEmpty } from "~/core/utility";
import styles from "./CustomNetworkImage.module.css";
import { imageAddress } from "./imageAddress";
import { KeptImage } from "./KeptImage";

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
  const { image, width, height, fit = "contain", alignment, alt } = props;
  const address = isNullOrEmpty(image) ? undefined : imageAddress(image);
  return (
    <span
      className={`${styles.box} ${address ? "" : styles.none}`}
      style={{ width, height, objectFit: fit, objectPosition: alignment }}
      {...(alt && { role: "img", "aria-label": alt })}
    >
      {address ? <KeptImage key={address} address={address} /> : <Shapes color="var(--primary)" />}
    </span>
  );
});
