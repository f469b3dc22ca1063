/*
 * Opens a sheet with a paged list of the products that are left out of the offers. The opener logs
 * the view and hands the sheet to the navigator; the sheet makes its own source of pages and gives
 * it to both the list and its loading indicator, so the two speak of the same load.
 */
import { useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { ECMLoadMoreProduct } from "~/provider/product/ECMLoadMoreProduct";
import { BottomSheet } from "~/ui/BottomSheet";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { ProductLoadmoreIndicator } from "~/views/product/list/ProductLoadmoreIndicator";
import { ProductPicture } from "~/views/product/tile/ProductPicture";
import styles from "./showExceptions.module.css";

/** Shows which products don't count towards the offers. */
export function showExceptions(): void {
  appAnalytics.logNewEventSystem("023", "view_except_product_pwp", "cart_page", {});
  void navigator.open(<Exceptions />, { kind: "sheet", label: text("pwp_information_title") });
}

function Exceptions() {
  // Kept in state, the source outlives re-renders together with the pages it has loaded. Built
  // directly in the body, it would be replaced at each render, and the list would start over.
  const [source] = useState(() => new ECMLoadMoreProduct({}, { list: "pwp" }));
  return (
    <BottomSheet title={text("pwp_information_title")} isTall>
      <ScrollView className={styles.list}>
        <p>{text("pwp_except_product")}</p>
        <PagedList source={source} indicator={<ProductLoadmoreIndicator source={source} />}>
          {product => (
            <div className={styles.product}>
              <span className={styles.picture}>
                <ProductPicture product={product} />
              </span>
              {product.name}
            </div>
          )}
        </PagedList>
      </ScrollView>
    </BottomSheet>
  );
}
