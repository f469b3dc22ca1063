/*
 * Shows the products of a voucher as a paged list and, for vouchers of type "PMH", a search field
 * above it. A keyword swaps that list for a search result limited to the voucher's id. The paged
 * source is kept meanwhile, so clearing the field returns to it.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { VoucherProductSource } from "~/provider/voucher/VoucherProductSource";
import { SearchField } from "~/ui/form/SearchField";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { ECMProductsLoadMoreList } from "~/views/product/list/ECMProductsLoadMoreList";
import { ProductLoadmoreIndicator } from "~/views/product/list/ProductLoadmoreIndicator";
import { ECMProductTitle } from "~/views/product/tile/ECMProductTitle";

/** Milliseconds after the last letter. */
const PAUSE = 700;

/** The products for which a voucher can be used. Those of a gift voucher can be searched. */
export const VoucherProducts = observer(function VoucherProducts({ voucher }: { voucher: VoucherLoyalty }) {
  const { id = 0, vouchersType, titleSort } = voucher;
  // Created once, as the source belongs to this mount and has to outlast each render.
  const [source] = useState(() => new VoucherProductSource(voucher));
  const [keyword, setKeyword] = useState("");
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a search that is still waiting when the view goes away.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Each input cancels the waiting search. Blank input brings the full list back at once, "mi" is
  // searched after the pause, and "m" or a text ending in a space starts nothing and leaves the
  // last keyword in place.
  const search = (typed: string) => {
    clearTimeout(timer.current);
    if (typed.trim() === "") setKeyword("");
    else if (typed.length > 1 && !typed.endsWith(" "))
      timer.current = setTimeout(() => setKeyword(typed), PAUSE);
  };
  return (
    <>
      {vouchersType === "PMH" && (
        <SearchField
          label={`${text("voucher_search_product")} ${titleSort}`}
          onSearch={search}
          search={keyword}
        />
      )}
      {keyword ? (
        <ECMProductsLoadMoreList key={keyword} search={keyword} couponsId={id} />
      ) : (
        <ScrollView isWide onRefresh={source.refreshInPlace}>
          <PagedList source={source} indicator={<ProductLoadmoreIndicator source={source} />}>
            {product => <ECMProductTitle product={product} source="voucher_page" />}
          </PagedList>
        </ScrollView>
      )}
    </>
  );
});
