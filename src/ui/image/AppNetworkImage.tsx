import { Image } from "lucide-react";
import { type CSSProperties, useState } from "react";
import { isNullOrEmpty } from "~/core/utility";
import styles from "./AppNetworkImage.module.css";
import { absoluteImageAddress } from "./imageAddress";

interface Props {
  image: string | undefined;
  fit?: CSSProperties["objectFit"];
  height?: number;
  alt?: string;
}

/** A picture of the back end that is shown once or twice, and so not kept on the device. */
export function AppNetworkImage({ image, fit = "contain", height, alt = "" }: Props) {
  const [failed, setFailed] = useState<string>();
  if (isNullOrEmpty(image) || image === failed) {
    return (
      <span className={styles.none} style={{ height }}>
        <Image size={50} color="#e0e0e0" />
      </span>
    );
  }
  return (
    <img
      className={styles.image}
      style={{ height, objectFit: fit }}
      src={absoluteImageAddress(image)}
      alt={alt}
      decoding="async"
      onError={() => setFailed(image)}
    />
  );
}
