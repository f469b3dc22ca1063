/*
 * Plays one video under a loading notice that goes once the metadata is there. An error takes the
 * video element away and shows a retry, which sets the state back to "loading" and so mounts a new
 * element that loads afresh.
 */
import { useState } from "react";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { silenceUnseen } from "~/ui/silenceUnseen";
import styles from "./ProductVideoPlayer.module.css";

/** Plays a product's video again and again, by itself where the remote configuration says so. */
export function ProductVideoPlayer({ video }: { video: string }) {
  const [state, setState] = useState<"loading" | "ready" | "failed">("loading");
  // Decides over the sound as well, since browsers commonly block autoplay that isn't muted.
  // Without autoplay the video starts with its sound on.
  const autoplay = remoteSwitches.isOn("autoplayVideo");
  if (state === "failed") return <SomethingWentWrong onPress={() => setState("loading")} />;
  return (
    <div className={styles.player}>
      <video
        ref={silenceUnseen}
        src={video}
        controls
        loop
        playsInline
        autoPlay={autoplay}
        muted={autoplay}
        preload="metadata"
        onLoadedMetadata={() => setState("ready")}
        onError={() => setState("failed")}
      />
      {state === "loading" && (
        <div className={styles.loading}>
          <Indicator />
          {text("common_loading_text")}
        </div>
      )}
    </div>
  );
}
