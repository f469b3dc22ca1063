import { GlobalConfig } from "~/core/GlobalConfig";
import { oncePerRun } from "~/core/read";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { keyOfReceipt, type Receipt } from "~/model/receipt/Receipt";
import type { ReceiptProduct } from "~/model/receipt/ReceiptProduct";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";

/** The receipts that are to be asked for anew. */
const outdated = oncePerRun(() => new Set<string>());

/** What is kept of a receipt. */
interface Kept {
  /** That of the products' names. */
  language: string;
  products: ReceiptProduct[];
}

/** What stands on each receipt. Once printed it stays the same, so the phone asks for it once in a language, and keeps it. */
export const receiptProducts = {
  async get(receipt: Receipt): Promise<ReceiptProduct[] | undefined> {
    const name = nameOf(receipt);
    const stored = await EncrypStorageManager.getObjectByKey(name);
    const kept: Kept | undefined = stored && JSON.parse(stored);
    const language = GlobalConfig.languageCode;
    if (kept?.language === language && !outdated().has(name)) return kept.products;
    const products = await ReceiptRepository.getProductReceipt(receipt);
    if (!products) return kept?.products;
    // The till may not have sent them yet.
    if (products.length > 0) {
      void EncrypStorageManager.setStorage(name, JSON.stringify({ language, products } satisfies Kept));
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
