/*
 * Lists the products for a search, optionally within one gift voucher, with a switch for delivery
 * within the hour. The search, the switch and the voucher together determine a paged source; the
 * list, its indicator and the pull to refresh all work on that one source. When the source reports
 * a fallback, a note above the list says that nothing was found and that suggestions follow.
 */
import { observer } from "mobx-react-lite";
import { useMemo, useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { ECMLoadMoreProduct } from "~/provider/product/ECMLoadMoreProduct";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { ECMProductTitle } from "../tile/ECMProductTitle";
import styles from "./ECMProductsLoadMoreList.module.css";
import { InstantTabbar } from "./InstantTabbar";
import { ProductLoadmoreIndicator } from "./ProductLoadmoreIndicator";

interface Props {
  /** What the shopper searches for. */
  search: string;
  /** The gift voucher among whose products is searched. */
  couponsId?: number;
}

/** What a search has found, or other products where it found nothing. */
export const ECMProductsLoadMoreList = observer(function ECMProductsLoadMoreList(props: Props) {
  const { search, couponsId } = props;
  /** Holds for the next searches, too. */
  const [hourDelivery, setHourDelivery] = useState(false);
  // Kept between renders, because a new source would start without the pages already loaded. A
  // change of search, switch or voucher needs a new one, as its pages answer another question. A
  // couponsId of 0 counts as none and searches the whole shop.
  const source = useMemo(() => {
    return new ECMLoadMoreProduct({ search, hourDelivery }, couponsId ? { list: "coupon", couponsId } : {});
  }, [search, hourDelivery, couponsId]);
  // Refreshing reloads the present source in place, so the search and the switch stay as they are.
  return (
    <ScrollView isWide onRefresh={source.refreshInPlace}>
      {source.isFallback && (
        <div className={styles.nothing}>
          <img src="/assets/images/ui/result-empty.svg" width={64} height={64} alt="" />
          <p>{text("e_loadmore_empty_from_search")}</p>
          <h2>{text("e_loadmore_empty_from_search_suggest")}</h2>
        </div>
      )}
      {GlobalConfig.appInfo?.oneHourDeliveryStatus && (
        <InstantTabbar isInstant={hourDelivery} onChange={setHourDelivery} />
      )}
      <PagedList source={source} indicator={<ProductLoadmoreIndicator source={source} fromSearch />}>
        {product => <ECMProductTitle product={product} source="search_page" highlightSponsor />}
      </PagedList>
    </ScrollView>
  );
});
