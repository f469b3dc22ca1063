import type { SyntheticEvent } from "react";
import { absoluteImageAddress } from "~/ui/image/imageAddress";
import { silenceUnseen } from "~/ui/silenceUnseen";
import styles from "./NewsVideo.module.css";

/** The one that plays. There is one at a time. */
let playing: HTMLVideoElement | undefined;

export function stopVideo(): void {
  playing?.pause();
}

/** A video among the news. It begins without its sound, which the shopper can switch on. */
export function NewsVideo({ video }: { video: string }) {
  const address = absoluteImageAddress(video);
  const play = ({ currentTarget }: SyntheticEvent<HTMLVideoElement>) => {
    if (playing !== currentTarget) stopVideo();
    playing = currentTarget;
  };
  return (
    <video
      ref={silenceUnseen}
      className={styles.video}
      src={address}
      poster={address.replaceAll(".mp4", ".png")}
      controls
      muted
      playsInline
      preload="none"
      onPlay={play}
    />
  );
}
