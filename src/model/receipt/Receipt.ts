import type { JsonReader } from "~/core/JsonReader";

/** A purchase in a store. */
export class Receipt {
  readonly receiptNo: string;
  /** Whatever the back end sent; it goes back as it came. */
  readonly storeCode: unknown;
  readonly saleDate: string;

  constructor(json: JsonReader) {
    this.receiptNo = json.text("receipt_no");
    this.storeCode = json.value("store_code");
    this.saleDate = json.text("sale_date");
  }

  /** What names the receipt in a request. */
  get code() {
    return { receiptNo: this.receiptNo, storeCode: this.storeCode, saleDate: this.saleDate };
  }
}
