import { JsonReader } from "~/core/JsonReader";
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
    voucher: readVoucher(data ?? new JsonReader({})),
  };
};

/** What a receipt has brought: its words and picture, and the voucher where there is one. */
export type ScanReceiptVoucher = ReturnType<typeof readVoucher>;
const readVoucher = (json: JsonReader) => {
  const id = json.int("idVoucher", -1);
  return {
    id: id === -1 ? undefined : id,
    thumbnail: json.text("thumbnail", ""),
    description: json.text("description", ""),
  };
};
