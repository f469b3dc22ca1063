/*
 * Turns a barcode, scanned or typed, into a result page. `CodeScanner` hands its finds to `find`,
 * while the button and a camera fault both lead to `type`, which opens the sheet of
 * `enterBarcode`. Both ways end in `check`.
 */
import { ArrowRight, CircleQuestionMark, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { CodeScanner } from "~/ui/camera/CodeScanner";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import { enterBarcode } from "./enterBarcode";
import styles from "./ScanPriceView.module.css";

/** Reads a product's barcode with the camera. */
export const ScanPriceView = observer(function ScanPriceView() {
  const close = useClose();
  const [scanned, setScanned] = useState<string>();
  useEffect(() => appAnalytics.logScanPrice("process"), []);

  // Pushed, not replaced: the scanner stays beneath, so closing the result leads back here for the
  // next product.
  const check = (barcode: string) => void navigator.push("/check-price-result-view", { barcode });
  const find = (codes: string[]) => {
    // Of several codes the last one counts: `["A", "B"]` checks B. The list must not be empty, or
    // there would be no barcode to check.
    const barcode = codes[codes.length - 1];
    setScanned(barcode);
    check(barcode);
  };
  // A sheet closed without a barcode gives undefined, and the shopper stays on this page.
  const type = async () => {
    const barcode = await enterBarcode();
    if (barcode) check(barcode);
  };

  return (
    <>
      <PageTitle>{text("check_price_title")}</PageTitle>
      <CodeScanner onFound={find} onFault={type}>
        <button type="button" className={styles.type} onClick={type}>
          {text("check_price_scan_view_title_3")}
          <ArrowRight size={20} />
        </button>
      </CodeScanner>
      <p className={styles.scanned}>{scanned ?? text("check_price_scan_something")}</p>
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
    </>
  );
});
