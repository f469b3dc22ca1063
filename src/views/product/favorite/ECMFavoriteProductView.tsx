/*
 * Shows the member's favourites as a paged list, or a request to log in. The list comes page by
 * page from the source in FavoriteProvider, while the provider's own record of favourites decides
 * which loaded products are drawn. The page holds just the edit mode itself and hands it to each
 * tile. A tap on a tile fetches the product anew before its page opens.
 */
import { Pencil } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { FavoriteProvider } from "~/provider/product/FavoriteProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { RequestLoginView } from "~/ui/RequestLoginView";
import { lookUp } from "~/views/navigation/lookUp";
import { ShopButton } from "~/views/navigation/ShopButton";
import { openProduct } from "../openProduct";
import { ECMProductTitle } from "../tile/ECMProductTitle";
import styles from "./ECMFavoriteProductView.module.css";

/** The products that the member has marked with the heart. */
export const ECMFavoriteProductView = observer(function ECMFavoriteProductView() {
  // Local to this page, so each visit begins outside edit mode.
  const [isEditing, setEditing] = useState(false);
  const favorites = read(FavoriteProvider);
  const { favoriteProducts: source } = favorites;
  const { isLogin } = GlobalConfig;

  // One button for both directions: it reads "done" while editing and shows a pencil otherwise.
  // The pencil has no text, so its label gives the button its name.
  const edit = (
    <button type="button" className={styles.edit} onClick={() => setEditing(!isEditing)}>
      {isEditing ? text("done") : <Pencil size={20} aria-label={text("edit")} />}
    </button>
  );
  return (
    <>
      <AppBar title={text("acc_setting_favorite_product")} actions={isLogin && edit} />
      {isLogin ? (
        <ScrollView isWide onRefresh={source.refreshInPlace}>
          <PagedList source={source} indicator={<Indicator />}>
            {product =>
              // One that is taken out goes at once, and comes back when that is refused.
              favorites.isInFavoriteList(product.barcode) && (
                <ECMProductTitle
                  product={product}
                  source="favorite_page"
                  isFavoriteList
                  isEditing={isEditing}
                  onPress={() => openFavorite(product)}
                />
              )
            }
          </PagedList>
        </ScrollView>
      ) : (
        <RequestLoginView />
      )}
    </>
  );
});

/**
 * Reads the same source as the list above it, so the loading, finished and empty states belong to
 * the products shown there.
 */
function Indicator() {
  return (
    <LoadMoreIndicator
      source={read(FavoriteProvider).favoriteProducts}
      loadingTextKey="acc_setting_favorite_loading"
      loadingMoreTextKey="acc_setting_favorite_loading_more"
      finishedTextKey="acc_setting_favorite_loaded"
      empty={<EmptyListUI titleKey="acc_setting_empty_favorite" button={<ShopButton />} />}
    />
  );
}

/** The list knows neither a product's variants nor its gifts. */
async function openFavorite({ barcode }: ECMProduct): Promise<void> {
  // Only the barcode is taken from the list entry; what gets opened is the product fetched here,
  // since the entry lacks details that its page needs.
  const product = await lookUp(() => ECMRepository.fetchProductDetail(barcode));
  if (product) return openProduct(product, { source: "favorite_page" });
  // Only null, a product that wasn't found, gets this message. With undefined the function ends
  // without a word of its own.
  if (product === null) AppSnackBar.showFlushbar(text("e_product_out_of_stock_no_store"));
}
