import { makeAutoObservable, observable, reaction, runInAction } from "mobx";
import { currentMember, sameMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { untilRunEnds } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { whenBack } from "~/core/whenBack";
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
  /** What the shopper has asked for, and the back end has yet to answer. It shows at once. */
  private readonly wanted = observable.map<string, boolean>();

  constructor() {
    makeAutoObservable<this, "added" | "wanted">(this, {
      favoriteProducts: false,
      added: false,
      wanted: false,
    });
    // Each store has its own, and each member; their names come in the app's language.
    untilRunEnds(
      reaction(
        () => [currentMember(), GlobalConfig.storeId, GlobalConfig.languageCode].join("/"),
        () => this.reload(),
        { fireImmediately: true },
      ),
      whenBack(() => this.favoriteProducts.lookAgain(false)),
    );
  }

  isInFavoriteList(barcode: string): boolean {
    const isListed = () => this.favoriteProducts.items.some(product => product.barcode === barcode);
    return this.wanted.get(barcode) ?? (this.added.has(barcode) || isListed());
  }

  /** Asks a guest to sign in. */
  async addToFavoriteList(barcode: string): Promise<void> {
    if (!GlobalConfig.isLogin) return void appRequestLogin(text("vc_request_login"));
    if (await this.change(barcode, true)) saySuccess("e_add_to_favorite_list");
  }

  async removeFromFavoriteList(barcode: string): Promise<void> {
    if (await this.change(barcode, false)) saySuccess("e_remove_from_favorite_list");
  }

  /** False when nothing has changed. Until a tap is answered, another one on the same product does nothing. */
  private async change(barcode: string, isWanted: boolean): Promise<boolean> {
    if (this.wanted.has(barcode)) return false;
    this.wanted.set(barcode, isWanted);
    const { addProductToFavoriteList, removeProductFromFavoriteList } = FavoriteRepository;
    const ask = isWanted ? addProductToFavoriteList : removeProductFromFavoriteList;
    const isSame = sameMember();
    const isDone = await ask(barcode);
    // Another member or store has its own.
    if (!isSame() || !this.wanted.has(barcode)) return false;
    runInAction(() => {
      this.wanted.delete(barcode);
      if (isDone) this.mark(barcode, isWanted);
    });
    if (!isDone) AppSnackBar.showFlushbar(text("load_error_message"), { duration: 1000 });
    return isDone;
  }

  private mark(barcode: string, isMarked: boolean): void {
    if (isMarked) this.added.add(barcode);
    else {
      this.added.delete(barcode);
      this.favoriteProducts.remove(barcode);
    }
  }

  private reload(): void {
    this.added.clear();
    this.wanted.clear();
    if (GlobalConfig.isLogin && GlobalConfig.storeId !== -1) void this.favoriteProducts.loadData();
  }
}

function saySuccess(key: string): void {
  if (remoteSwitches.isOn("showAddToCartSuccess")) AppSnackBar.showSimpleTopFlash(key, { duration: 3000 });
}
