import { mainApi } from "~/core/mainApi";

/** The promotion for paper receipts that are scanned. */
export const ScanReceiptRepo = {
  /** Whether it is on. This answer has a status of its own kind. */
  async checkScanReceiptStatus(): Promise<boolean> {
    const isOn = await mainApi.get("/qrcode/billcheck", answer => answer.value("status") === 1, {
      anyStatus: true,
    });
    return isOn ?? false;
  },
};
