/*
 * Draws a video with its own controls over it. The buttons only command the video element; the
 * state follows from the events it sends back, so the controls are also right when something else
 * pauses it. A variable outside the component remembers the element that was started last, which
 * lets a new video, or another view by way of stopVideo, stop it.
 */
import { Play, Volume2, VolumeX } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type SyntheticEvent, useEffect, useRef, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { absoluteImageAddress } from "~/ui/image/imageAddress";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { silenceUnseen } from "~/ui/silenceUnseen";
import styles from "./NewsVideo.module.css";

/** The one that plays. There is one at a time. */
let playing: HTMLVideoElement | undefined;

export function stopVideo(): void {
  // The element stays remembered, as pausing one that is already paused does nothing.
  playing?.pause();
}

type State = "new" | "loading" | "playing" | "paused" | "failed";

/** A video among the news. A tap plays and pauses it. It begins without its sound, which the shopper can switch on. */
export const NewsVideo = observer(function NewsVideo({ video }: { video: string }) {
  // A video stays "new" until it is first started, and has no sound button until then.
  const [state, setState] = useState<State>("new");
  const [isMuted, setIsMuted] = useState(true);
  const player = useRef<HTMLVideoElement>(null);
  // The element is drawn in every state, so it is there when this runs, once. What silenceUnseen
  // returns is the cleanup for when the video leaves the page.
  useEffect(() => (player.current ? silenceUnseen(player.current) : undefined), []);

  // Loading counts as on, so a tap while the video still loads pauses it and doesn't start it a
  // second time.
  const isOn = state === "loading" || state === "playing";
  // For example, "a/pot.mp4" gets the poster "a/pot.png". An address that comes out unchanged had
  // no ".mp4" in it, and gets no poster.
  const address = absoluteImageAddress(video);
  // The picture of an ".mp4" stands beside it; other videos have none.
  const poster = address.replaceAll(".mp4", ".png");
  const begin = ({ currentTarget }: SyntheticEvent<HTMLVideoElement>) => {
    // A video that is resumed is itself the remembered one, and without this check would pause
    // itself at once. The other one has to be stopped before the variable is overwritten.
    if (playing !== currentTarget) stopVideo();
    playing = currentTarget;
    setState("loading");
  };
  const toggle = () => {
    // Sets no state here: the events of the element do that once it has really paused or begun.
    if (isOn) player.current?.pause();
    // One that can't be played reports it itself.
    else void player.current?.play().catch(() => {});
  };
  const retry = () => {
    // Drops the error and starts loading from the beginning. The state is still "failed" at this
    // point, so the toggle below plays.
    player.current?.load();
    toggle();
  };
  return (
    <div className={styles.frame}>
      <video
        ref={player}
        className={styles.video}
        src={address}
        poster={poster === address ? undefined : poster}
        muted={isMuted}
        playsInline
        preload="none"
        onPlay={begin}
        onWaiting={() => setState("loading")}
        onPlaying={() => setState("playing")}
        // One that fails is paused too.
        onPause={({ currentTarget }) => setState(currentTarget.error ? "failed" : "paused")}
        onError={() => setState("failed")}
      />
      {state === "failed" ? (
        <div className={styles.toggle}>
          <SomethingWentWrong onPress={retry} />
        </div>
      ) : (
        <button
          type="button"
          className={styles.toggle}
          aria-label={text(isOn ? "newsfeed_video_pause" : "newsfeed_video_play")}
          onClick={toggle}
        >
          {state === "loading" && <Indicator />}
          {!isOn && (
            <span className={styles.sign}>
              <Play size={40} fill="currentcolor" />
            </span>
          )}
        </button>
      )}
      {state !== "new" && state !== "failed" && (
        <button
          type="button"
          className={styles.sound}
          aria-label={text("newsfeed_video_sound")}
          aria-pressed={!isMuted}
          onClick={() => setIsMuted(!isMuted)}
        >
          {isMuted ? <VolumeX size={20} /> : <Volume2 size={20} />}
        </button>
      )}
    </div>
  );
});
