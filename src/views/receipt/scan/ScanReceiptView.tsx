/*
 * Offers two ways to hand in a receipt, which meet in `claimReceipt`. The scanner passes on what
 * it finds in the camera picture, and the photo button passes on what `choosePhotoCodes` reads.
 * Both therefore share its messages and its rule of one receipt at a time.
 */
import { CircleQuestionMark, ImageUp, ReceiptText } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { CodeScanner } from "~/ui/camera/CodeScanner";
import { choosePhotoCodes } from "./choosePhotoCodes";
import { claimReceipt } from "./claimReceipt";
import { openScannedReceipts } from "./ScanReceiptHistoryView";
import styles from "./ScanReceiptView.module.css";
import { showIntroduction } from "./showIntroduction";

/** Reads the code of a paper receipt, with the camera or from a photo. */
export const ScanReceiptView = observer(function ScanReceiptView() {
  const choosePhoto = async () => {
    const codes = await choosePhotoCodes();
    // Undefined means that no photo was chosen, or that the shopper has already been told of a
    // failure. An empty list is truthy and goes on, so that `claimReceipt` says no code was found.
    if (codes) await claimReceipt(codes);
  };
  return (
    <>
      <AppBar title={text("scan_receipt_title")} />
      <CodeScanner onFound={claimReceipt} />
      <div className={styles.foot}>
        <p>{text("scan_receipt_promotion_1")}</p>
        <div className={styles.buttons}>
          <button type="button" onClick={choosePhoto}>
            <ImageUp size={26} />
            {text("scan_receipy_choose_qr_image")}
          </button>
          <button type="button" onClick={openScannedReceipts}>
            <ReceiptText size={26} />
            {text("scan_receipt_history")}
          </button>
          <button type="button" onClick={showIntroduction}>
            <CircleQuestionMark size={26} />
            {text("scan_receipt_intro_title")}
          </button>
        </div>
      </div>
    </>
  );
});
