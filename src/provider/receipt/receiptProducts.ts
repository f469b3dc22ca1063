import { GlobalConfig } from "~/core/GlobalConfig";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { keyOfReceipt, type Receipt } from "~/model/receipt/Receipt";
import type { ReceiptProduct } from "~/model/receipt/ReceiptProduct";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";

/** What stands on each receipt. Once printed it stays the same, so the phone asks for it once and keeps it. */
export const receiptProducts = {
  async get(receipt: Receipt): Promise<ReceiptProduct[] | undefined> {
    const name = nameOf(receipt);
    const kept = await EncrypStorageManager.getObjectByKey(name);
    if (kept) return JSON.parse(kept);
    const products = await ReceiptRepository.getProductReceipt(receipt);
    // The till may not have sent them yet.
    if (products?.length) void EncrypStorageManager.setStorage(name, JSON.stringify(products));
    return products;
  },

  /** Has the phone ask anew. */
  forget(receipt: Receipt): Promise<void> {
    return EncrypStorageManager.clearStorageByKey(nameOf(receipt));
  },
};

const nameOf = (receipt: Receipt) =>
  `receipt_${GlobalConfig.userInfoLoyalty?.physicalCardId}_${keyOfReceipt(receipt)}`;
