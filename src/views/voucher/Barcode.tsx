import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import type { BarcodeFormat } from "~/platform/drawBarcode";
import { useLoaded } from "~/ui/Loaded";
import styles from "./Barcode.module.css";

interface Props {
  code: string;
  format: BarcodeFormat;
}

/** A code to be scanned at the till. */
export const Barcode = observer(function Barcode({ code, format }: Props) {
  const [picture] = useState(
    () => new ApiResponse(async () => (await import("~/platform/drawBarcode")).drawBarcode(code, format), []),
  );
  const source = useLoaded(picture);
  return (
    <div className={format === "QRCode" ? styles.square : styles.bars}>
      {source && <img src={source} alt={code} />}
    </div>
  );
});
