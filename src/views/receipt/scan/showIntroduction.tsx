/*
 * Opens a sheet that shows one numbered step for each entry of `STEPS`. The place of an entry
 * decides which text and pictures belong to it, and `highlightKeywords` cuts out the words to be
 * set in bold. The keywords of both languages are tried on whichever text is shown; one that
 * doesn't occur in it cuts nothing.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { BottomSheet } from "~/ui/BottomSheet";
import { navigator } from "~/ui/navigator/Navigator";
import { highlightKeywords } from "./highlightKeywords";
import styles from "./showIntroduction.module.css";

/** What stands out in each step, in both languages. */
const STEPS = [
  ["Mã QR", "QR code"],
  ["Tài khoản", "Quét hóa đơn", "Account", "Scan receipt"],
  ["Quét mã QR ngay", "Scan QR code"],
  ["thông tin", "Xác nhận", "order information", "Confirm"],
];

/** Opens the steps of scanning a receipt, with pictures. */
export function showIntroduction(): void {
  const label = text("scan_receipt_intro_title");
  void navigator.open(<ScanReceiptIntroduceView />, { kind: "sheet", label });
}

const ScanReceiptIntroduceView = observer(function ScanReceiptIntroduceView() {
  return (
    <BottomSheet title={text("scan_receipt_intro_title")} isTall>
      <ol className={styles.steps}>
        {STEPS.map((keywords, index) => {
          // Texts and pictures count from 1: index 0 takes `scan_receipt_intro_step_1`,
          // `step_1.svg` and `image_1.svg`. Another entry in `STEPS` needs all three.
          const step = index + 1;
          return (
            <li key={step}>
              <img src={`/assets/images/scan_receipt/step_${step}.svg`} width={22} height={22} alt="" />
              <p>
                {highlightKeywords(text(`scan_receipt_intro_step_${step}`), keywords).map(
                  ({ part, isKeyword }, place) =>
                    // The parts of a text keep their places.
                    isKeyword ? <b key={place}>{part}</b> : part,
                )}
              </p>
              <img src={`/assets/images/scan_receipt/image_${step}.svg`} className={styles.picture} alt="" />
            </li>
          );
        })}
      </ol>
    </BottomSheet>
  );
});
