/*
 * Draws a code as a picture through an ApiResponse, which Loaded turns into the image or a retry
 * button. The drawing module is imported when the response first loads.
 */
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import type { BarcodeFormat } from "~/platform/drawBarcode";
import { Loaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./Barcode.module.css";

interface Props {
  code: string;
  format: BarcodeFormat;
}

/** A code to be scanned at the till. */
export function Barcode({ code, format }: Props) {
  // The initializer runs once per mount, so the picture belongs to the first code and format;
  // another code needs a new key.
  const [picture] = useState(
    () => new ApiResponse(async () => (await import("~/platform/drawBarcode")).drawBarcode(code, format), []),
  );
  return (
    <div className={format === "QRCode" ? styles.square : styles.bars}>
      <Loaded
        of={picture}
        failed={<SomethingWentWrong messageKey="tap_to_retry" onPress={() => picture.load()} />}
      >
        {source => <img src={source} alt={code} />}
      </Loaded>
    </div>
  );
}
