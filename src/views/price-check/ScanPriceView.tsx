import { ArrowRight, CircleQuestionMark, Flashlight, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { use, useEffect, useEffectEvent } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { pictureOf } from "~/ui/camera/pictureOf";
import { type CameraFault, useCamera } from "~/ui/camera/useCamera";
import { EntryContext, useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import { enterBarcode } from "./enterBarcode";
import styles from "./ScanPriceView.module.css";

/** The side of the window in which a code is looked for, in CSS pixels. */
const WINDOW = 250;
/** Milliseconds between two looks. */
const PAUSE = 150;

const FAULTS: Record<CameraFault, string> = {
  denied: "scan_camera_denied",
  missing: "scan_camera_missing",
  failed: "scan_camera_failed",
};

/** Reads a product's barcode with the camera. It rests while anything lies over it. */
export const ScanPriceView = observer(function ScanPriceView() {
  const close = useClose();
  const isOnTop = navigator.stack.at(-1) === use(EntryContext);
  const camera = useCamera(isOnTop);
  const { video, isOn, fault, toggleTorch } = camera;
  useEffect(() => appAnalytics.logScanPrice("process"), []);

  const check = useEffectEvent((barcode: string) => {
    void navigator.push("/check-price-result-view", { barcode });
  });
  useEffect(() => (isOn && video ? lookForCode(video, check) : undefined), [isOn, video]);

  const type = async () => {
    const barcode = await enterBarcode();
    if (barcode) check(barcode);
  };

  return (
    <div className={styles.page}>
      <PageTitle>{text("check_price_title")}</PageTitle>
      <video ref={camera.show} className={styles.picture} muted playsInline />
      <div className={styles.window} style={{ width: WINDOW, height: WINDOW }}>
        {fault && <p role="alert">{text(FAULTS[fault])}</p>}
      </div>
      <header className={styles.head}>
        <button
          type="button"
          aria-label={text("check_price_how_it_word")}
          onClick={() => navigator.push("/check-price-intro-view")}
        >
          <CircleQuestionMark size={30} />
        </button>
        <button type="button" aria-label={text("close")} onClick={() => close()}>
          <X size={30} />
        </button>
      </header>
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
        <button type="button" className={styles.type} onClick={type}>
          {text("check_price_scan_view_title_3")}
          <ArrowRight size={20} />
        </button>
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

/** Looks for a code again and again until there is one. Returns how to give up. */
function lookForCode(video: HTMLVideoElement, found: (barcode: string) => void): () => void {
  let isLooking = true;
  const look = async () => {
    const { readBarcode } = await import("~/platform/readBarcode");
    while (isLooking) {
      const picture = lookThrough(video);
      const barcode = picture && (await readBarcode(picture).catch(() => undefined));
      if (barcode && isLooking) {
        isLooking = false;
        return found(barcode);
      }
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
  };
  void look();
  return () => {
    isLooking = false;
  };
}
