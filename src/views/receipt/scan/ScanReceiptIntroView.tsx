/*
 * Leads from an explanation to the scanner page. The page shows a promotion, a link that opens the
 * illustrated steps, and a sample QR code made from `webSite()`. Its button asks for the camera
 * permission first and goes on to the scanner only if that is granted, so a refusal leaves the
 * shopper here.
 */
import { ScanLine } from "lucide-react";
import { observer } from "mobx-react-lite";
import { webSite } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { Barcode } from "~/views/voucher/Barcode";
import styles from "./ScanReceiptIntroView.module.css";
import { showIntroduction } from "./showIntroduction";

/** Tells what scanning a receipt brings, and leads to it. */
export const ScanReceiptIntroView = observer(function ScanReceiptIntroView() {
  const scan = async () => {
    // The push isn't awaited: `scan` is done once the permission is answered and the page is asked
    // for.
    if (await PermissionRepository.checkCameraPermission()) void navigator.push("/scaning-receipt");
  };
  return (
    <>
      <AppBar title={text("acc_setting_scan_receipt")} />
      <ScrollView>
        <div className={styles.content}>
          <p>{text("scan_receipt_promotion")}</p>
          <LinkButton onPress={showIntroduction}>{text("scan_receipt_intro")}</LinkButton>
          <div className={styles.sample}>
            <Barcode code={webSite()} format="QRCode" />
          </div>
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={scan}>
          <ScanLine size={20} />
          {text("scan_receipt_now")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});
