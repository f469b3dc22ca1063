import { QrCode } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { ScanReceiptRepo } from "~/repository/receipt/ScanReceiptRepo";
import { useLoaded } from "~/ui/Loaded";
import { ListItemNavigation } from "./ListItemNavigation";

/** Leads a member to the promotion for scanned receipts, while there is one. */
export const ScanReceiptRow = observer(function ScanReceiptRow() {
  const [promotion] = useState(
    () => new ApiResponse(ScanReceiptRepo.checkScanReceiptStatus, ["members-only"]),
  );
  if (!useLoaded(promotion)) return null;
  return (
    <ListItemNavigation icon={<QrCode />} titleKey="acc_setting_scan_receipt" page="/scan-receipt-intro" />
  );
});
