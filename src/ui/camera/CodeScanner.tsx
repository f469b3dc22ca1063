import { Flashlight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, use, useEffect, useEffectEvent, useRef } from "react";
import { wait } from "~/core/wait";
import { text } from "~/locale/AppTranslations";
import { EntryContext } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./CodeScanner.module.css";
import { pictureOf } from "./pictureOf";
import { useCamera } from "./useCamera";

/** The side of the window in which a code is looked for, in CSS pixels. */
const WINDOW = 250;
/** Milliseconds between two looks. */
const PAUSE = 150;
/** The same after a code was found, which may still be in the window: the shopper gets to turn the phone away. */
const REST = 1500;
/** The same after the reader couldn't be had. */
const GAP = 3000;

interface Props {
  /** Gets what all the codes in the window say. It isn't asked again before something has lain over the page. */
  onFound: (codes: string[]) => void;
  /** Told when the camera can't be had. */
  onFault?: () => void;
  /** Stands below the window. */
  children?: ReactNode;
}

/** Looks for codes with the camera, in a page of its own. It doesn't look while anything lies over the page. */
export const CodeScanner = observer(function CodeScanner({ onFound, onFault, children }: Props) {
  const entry = use(EntryContext);
  const isOnTop = navigator.stack.at(-1) === entry;
  const camera = useCamera(navigator.page === entry);
  const { video, isOn, faultKey, toggleTorch } = camera;
  const hasFound = useRef(false);
  const find = useEffectEvent((codes: string[]) => {
    hasFound.current = true;
    onFound(codes);
  });
  useEffect(() => {
    if (!isOn || !video || !isOnTop) return;
    return lookForCodes(video, codes => find(codes), hasFound.current ? REST : 0);
  }, [isOn, video, isOnTop]);
  const tellFault = useEffectEvent(() => onFault?.());
  useEffect(() => {
    if (faultKey) tellFault();
  }, [faultKey]);
  return (
    <div className={styles.scanner}>
      <video ref={camera.show} className={styles.picture} muted playsInline />
      <div className={styles.window} style={{ width: WINDOW, height: WINDOW }}>
        {faultKey && <p role="alert">{text(faultKey)}</p>}
      </div>
      <div className={styles.below}>
        {toggleTorch && (
          <button
            type="button"
            className={styles.torch}
            aria-label={text("scan_torch")}
            onClick={toggleTorch}
          >
            <Flashlight size={30} />
          </button>
        )}
        {children}
      </div>
    </div>
  );
});

/** What is seen in the window; nothing when the camera has just been switched off. */
function lookThrough(video: HTMLVideoElement): ImageData | undefined {
  if (video.videoWidth === 0) return undefined;
  const canvas = pictureOf(video, { side: WINDOW });
  return canvas.getContext("2d")?.getImageData(0, 0, canvas.width, canvas.height);
}

/** What the codes in the window say. */
async function readWindow(video: HTMLVideoElement): Promise<string[]> {
  const { readBarcodes } = await import("~/platform/readBarcodes");
  const picture = lookThrough(video);
  return picture ? readBarcodes(picture) : [];
}

/** Looks again and again until there is a code, after a rest. Returns how to give up. */
function lookForCodes(video: HTMLVideoElement, found: (codes: string[]) => void, rest: number): () => void {
  let isLooking = true;
  const look = async () => {
    await wait(rest);
    while (isLooking) {
      const codes = await readWindow(video).catch(() => undefined);
      if (codes?.length && isLooking) {
        isLooking = false;
        return found(codes);
      }
      await wait(codes ? PAUSE : GAP);
    }
  };
  void look();
  return () => {
    isLooking = false;
  };
}
