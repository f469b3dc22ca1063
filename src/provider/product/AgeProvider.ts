import { makeAutoObservable, runInAction } from "mobx";
import { StorageManager } from "~/core/storage/StorageManager";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { isAdultsOnly } from "~/model/product/productFacts";

const KEY = "user_confirm_above_18";

/** Whether the shopper has said to be over 18. It holds for good. */
export class AgeProvider {
  confirmedAbove18 = false;

  constructor() {
    makeAutoObservable(this);
    void this.restore();
  }

  /** Whether the shopper must be asked before seeing or buying a product. */
  mustConfirm(product: ECMProduct): boolean {
    return isAdultsOnly(product) && !this.confirmedAbove18;
  }

  updateAcceptingProduct(): void {
    this.confirmedAbove18 = true;
    void StorageManager.setStorage(KEY, true);
  }

  private async restore(): Promise<void> {
    const stored = await StorageManager.getObjectByKey(KEY).catch(() => undefined);
    if (stored === true) runInAction(() => (this.confirmedAbove18 = true));
  }
}
