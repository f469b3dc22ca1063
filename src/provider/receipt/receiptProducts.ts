import { GlobalConfig } from "~/core/GlobalConfig";
import { oncePerRun } from "~/core/read";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { keyOfReceipt, type Receipt } from "~/model/receipt/Receipt";
import type { ReceiptProduct } from "~/model/receipt/ReceiptProduct";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";

/** The receipts that are to be asked for anew. */
const outdated = oncePerRun(() => new Set<string>());

/** What stands on each receipt. Once printed it stays the same, so the phone asks for it once and keeps it. */
export const receiptProducts = {
  async get(receipt: Receipt): Promise<ReceiptProduct[] | undefined> {
    const name = nameOf(receipt);
    const kept = await EncrypStorageManager.getObjectByKey(name);
    if (kept && !outdated().has(name)) return JSON.parse(kept);
    const products = await ReceiptRepository.getProductReceipt(receipt);
    if (!products) return kept && JSON.parse(kept);
    // The till may not have sent them yet.
    if (products.length > 0) {
      void EncrypStorageManager.setStorage(name, JSON.stringify(products));
      outdated().delete(name);
    }
    return products;
  },

  /** Has the phone ask anew. What it has kept stays until there is an answer. */
  renew(receipt: Receipt): void {
    outdated().add(nameOf(receipt));
  },
};

const nameOf = (receipt: Receipt) =>
  `receipt_${GlobalConfig.userInfoLoyalty?.physicalCardId}_${keyOfReceipt(receipt)}`;
