import { QrCode } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { ReceiptProvider } from "~/provider/receipt/ReceiptProvider";
import { useLoaded } from "~/ui/Loaded";
import { ListItemNavigation } from "./ListItemNavigation";

/** Leads a member to the promotion for scanned receipts, while there is one. */
export const ScanReceiptRow = observer(function ScanReceiptRow() {
  if (!useLoaded(read(ReceiptProvider).promotion)) return null;
  return (
    <ListItemNavigation icon={<QrCode />} titleKey="acc_setting_scan_receipt" page="/scan-receipt-intro" />
  );
});
