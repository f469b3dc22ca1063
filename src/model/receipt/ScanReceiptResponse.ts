import type { JsonReader } from "~/core/JsonReader";
import { readScannedReceipt } from "./ScannedReceipt";

/** What the promotion says to a receipt. */
export type ScanReceiptResponse = ReturnType<typeof readScanReceiptResponse>;
export const readScanReceiptResponse = (json: JsonReader) => {
  const data = json.object("data", undefined);
  return {
    isScanSuccessfully: json.text("status", "") === "success",
    /** Why it was refused. */
    message: json.looseText("message", ""),
    receipt: data && readScannedReceipt(data),
    voucher: data && readVoucher(data),
  };
};

/** The voucher that a receipt has brought. */
export type ScanReceiptVoucher = NonNullable<ReturnType<typeof readVoucher>>;
const readVoucher = (json: JsonReader) => {
  const id = json.int("idVoucher", -1);
  if (id === -1) return undefined;
  return { id, thumbnail: json.text("thumbnail", ""), description: json.text("description", "") };
};
