import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./ProductVideoPlayer.module.css";

/** Plays a product's video again and again, by itself where the remote configuration says so. */
export function ProductVideoPlayer({ video }: { video: string }) {
  const [state, setState] = useState<"loading" | "ready" | "failed">("loading");
  const autoplay = GlobalConfig.appInfo?.autoplayVideo === 1;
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

/** Stops a video that can be heard, but no longer seen: another page covers it, or it was scrolled away. */
function silenceUnseen(video: HTMLVideoElement): () => void {
  const sight = new IntersectionObserver(entries => {
    if (!entries.at(-1)?.isIntersecting && !video.muted) video.pause();
  });
  sight.observe(video);
  return () => sight.disconnect();
}
