/*
 * Takes a photo of a product and sends it with the barcode. The `photo` state drives the page:
 * while it is empty the camera runs and the button takes a picture, and once it is set the picture
 * is shown and the same button discards it. `send` needs a photo, and moves on to the thanks only
 * after the repository reports success.
 */
import { Camera } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { CheckPriceRepository } from "~/repository/price-check/CheckPriceRepository";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { pictureOf } from "~/ui/camera/pictureOf";
import { useCamera } from "~/ui/camera/useCamera";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { OwnPhoto } from "~/ui/image/OwnPhoto";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./TakeProductNotSellPhoto.module.css";

/** Shows the chain a product that it doesn't sell yet. */
export const TakeProductNotSellPhoto = observer(function TakeProductNotSellPhoto(props: { barcode: string }) {
  const [photo, setPhoto] = useState<Blob>();
  // The camera is wanted only while there is no photo. Clearing the photo asks for it again.
  const camera = useCamera(!photo);
  // Whoever has sent it must read it, also where the connection goes meanwhile.
  useEffect(() => navigator.preload("/check-price-feedback-view"), []);

  const take = async () => {
    // Without a video there is nothing to take. If the picture can't be encoded, `photo` stays
    // undefined and the camera goes on, so the shopper can try again.
    if (camera.video) setPhoto(await compress(camera.video));
  };
  const send = async () => {
    // The button stays enabled without a photo, so that pressing it explains what is missing.
    if (!photo) return AppSnackBar.showFlushbar(text("check_price_not_sell_require"), { duration: 5000 });
    // What was missing, or went wrong before.
    AppSnackBar.closeAll();
    // The photo stays in state during and after this, so a failed attempt can be repeated without
    // taking another.
    const isSent = await behindLoading(
      () => CheckPriceRepository.sendFeedBack(props.barcode, photo),
      text("check_price_sending"),
    );
    if (!isSent) return showSomethingWrong();
    appAnalytics.logScanPrice("check_item");
    void navigator.push("/check-price-feedback-view");
  };

  return (
    <>
      <AppBar title={text("check_price_not_sell_title")} />
      <ScrollView>
        <div className={styles.content}>
          <div className={styles.frame}>
            {photo ? (
              <OwnPhoto photo={photo} alt={text("check_price_not_sell_title")} />
            ) : (
              <video ref={camera.show} muted playsInline />
            )}
            {camera.faultKey && !photo && <p role="alert">{text(camera.faultKey)}</p>}
            <button
              type="button"
              className={styles.shutter}
              disabled={!photo && !camera.isOn}
              onClick={photo ? () => setPhoto(undefined) : take}
            >
              <Camera size={20} />
              {text(photo ? "check_price_take_photo_again" : "check_price_not_sell_button")}
            </button>
          </div>
          <p>{text("check_price_suggest")}</p>
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={send}>{text("check_price_send_button")}</PrimaryButton>
      </PageFoot>
    </>
  );
});

/** What the camera shows, small enough to send. */
function compress(video: HTMLVideoElement): Promise<Blob | undefined> {
  // `toBlob` reports through a callback, hence the promise. It gives null where the picture can't
  // be encoded, which becomes undefined, the state's own sign for no photo. The quality of 0.7
  // trades detail for size.
  return new Promise(resolve => {
    pictureOf(video).toBlob(blob => resolve(blob ?? undefined), "image/jpeg", 0.7);
  });
}
