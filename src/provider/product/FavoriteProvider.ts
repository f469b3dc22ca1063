import { makeAutoObservable, observable, reaction, runInAction } from "mobx";
import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { LoadMoreFavoriteProduct } from "./LoadMoreFavoriteProduct";

/** Which products the member has marked with the heart. */
export class FavoriteProvider {
  readonly favoriteProducts = new LoadMoreFavoriteProduct();
  /** Those that were marked since the list was loaded. */
  private readonly added = observable.set<string>();

  constructor() {
    makeAutoObservable<this, "added">(this, { favoriteProducts: false, added: false });
    // Each store has its own, and each member.
    reaction(
      () => [currentMember(), GlobalConfig.storeId].join("/"),
      () => this.reload(),
      { fireImmediately: true },
    );
  }

  isInFavoriteList(barcode: string): boolean {
    return (
      this.added.has(barcode) || this.favoriteProducts.items.some(product => product.barcode === barcode)
    );
  }

  /** Asks a guest to sign in. False when the product isn't marked in the end. */
  async addToFavoriteList(barcode: string): Promise<boolean> {
    if (!GlobalConfig.isLogin) {
      void appRequestLogin(text("vc_request_login"));
      return false;
    }
    if (!(await FavoriteRepository.addProductToFavoriteList(barcode))) return sayFailure();
    runInAction(() => this.added.add(barcode));
    saySuccess("e_add_to_favorite_list");
    return true;
  }

  /** False when the product stays marked. */
  async removeFromFavoriteList(barcode: string): Promise<boolean> {
    if (!(await FavoriteRepository.removeProductFromFavoriteList(barcode))) return sayFailure();
    runInAction(() => {
      this.added.delete(barcode);
      this.favoriteProducts.remove(barcode);
    });
    saySuccess("e_remove_from_favorite_list");
    return true;
  }

  private reload(): void {
    this.added.clear();
    if (GlobalConfig.isLogin && GlobalConfig.storeId !== -1) void this.favoriteProducts.refresh();
    else this.favoriteProducts.empty();
  }
}

function sayFailure(): false {
  AppSnackBar.showSimpleTopFlash("load_error_message", { duration: 1000 });
  return false;
}

function saySuccess(key: string): void {
  if (GlobalConfig.appInfo?.showAddToCartSuccess === 1)
    AppSnackBar.showSimpleTopFlash(key, { duration: 3000 });
}
