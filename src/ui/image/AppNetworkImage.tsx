import { Image } from "lucide-react";
import { type CSSProperties, useState } from "react";
import { isNullOrEmpty } from "~/core/utility";
import { wait } from "~/core/wait";
import styles from "./AppNetworkImage.module.css";
import { absoluteImageAddress } from "./imageAddress";

interface Props {
  image: string | undefined;
  fit?: CSSProperties["objectFit"];
  height?: number;
  alt?: string;
}

/** How long something may wait for its picture, in milliseconds. */
const PATIENCE = 1500;

/** Waits a moment for a picture, so that what it is shown in opens in the size that it keeps. */
export async function pictureLoaded(image: string | undefined): Promise<void> {
  if (isNullOrEmpty(image)) return;
  const picture = new window.Image();
  picture.src = absoluteImageAddress(image);
  await Promise.race([picture.decode().catch(() => {}), wait(PATIENCE)]);
}

/** A picture of the back end that is shown once or twice, and so not kept on the device. */
export function AppNetworkImage({ image, fit = "contain", height, alt = "" }: Props) {
  const [failed, setFailed] = useState<string>();
  if (isNullOrEmpty(image) || image === failed) {
    return (
      <span className={styles.none} style={{ height }} {...(alt && { role: "img", "aria-label": alt })}>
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
