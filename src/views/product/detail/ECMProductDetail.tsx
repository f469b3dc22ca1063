/*
 * Builds the page of one product around a single ProductProvider, which its sections share as
 * their state: the gallery, the member prices, the promotions and the variants. The given product
 * fills the name and the prices straight away, while the lower sections wait until the first frame
 * is over. Beside the provider goes openedFrom, which tells where the shopper came from and which
 * sale holds now, and which ends up in putFromPage when something is put into the cart.
 */
import { ShoppingCart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import type { StallItem } from "~/model/stall/StallItem";
import { ProductProvider, type Sale } from "~/provider/product/ProductProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useLoaded } from "~/ui/Loaded";
import { PagedGrid } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageFoot } from "~/ui/PageFoot";
import { useFirstFrame } from "~/ui/useFirstFrame";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { SlotWatch } from "~/views/flash-sale/SlotWatch";
import { ProductLoadmoreIndicator } from "../list/ProductLoadmoreIndicator";
import { pagePrices } from "../prices";
import { ProductRow } from "../slider/ProductRow";
import { CategoryProductBox } from "../tile/CategoryProductBox";
import { FavoriteHeart } from "../tile/FavoriteHeart";
import { MemberPriceTag } from "../tile/MemberPriceTag";
import { ProductPrices } from "../tile/ProductPrices";
import { showVariants } from "../variant/showVariants";
import styles from "./ECMProductDetail.module.css";
import { MemberPriceRows } from "./MemberPriceRows";
import { ProductDescription } from "./ProductDescription";
import { ProductGallery } from "./ProductGallery";
import { ProductInfoTable } from "./ProductInfoTable";
import { Promotions } from "./Promotions";
import { ShareButton } from "./ShareButton";

/**
 * Apart from product, these travel on as openedFrom, so a field added here also reaches
 * MemberPriceRows, showVariants and putFromPage.
 */
export interface ECMProductDetailProps extends Sale {
  product: ECMProduct;
  /** The stall that it was opened from. */
  stall?: StallItem;
  /** Whether it was opened from the slider of a promotion stall. */
  fromPromotionStall?: boolean;
}

/** The page of a product. What the tile knew of it stands there at once. */
export const ECMProductDetail = observer(function ECMProductDetail(props: ECMProductDetailProps) {
  // The sale is taken out of others on purpose: left in, the one that the page was opened with
  // would outlast its end in openedFrom.
  const { product, flashSaleItem, scheme, ...others } = props;
  // Made by the state initializer and kept while the page is mounted, so the chosen picture and
  // variant survive each redraw. New props don't reach it: another product needs a new mount.
  const [page] = useState(() => new ProductProvider(product, { flashSaleItem, scheme }));
  // Read anew on each render, so the sale follows page.sale and not the props. Should page.sale
  // come without a flashSaleItem, openedFrom has none either, and pagePrices gets undefined
  // instead of the scheme.
  const openedFrom = { ...others, ...page.sale };
  const isFirstFrame = useFirstFrame();
  // SlotWatch reports a change of the slots to followSale, through which a sale can change while
  // the page is open. For the description, an empty fullDescription gives way to description, as
  // || passes over an empty string too.
  return (
    <>
      <AppBar
        title={text("product_detail_title")}
        actions={
          <>
            <ShareButton product={product} />
            <ECMIcon source="product_detail" />
          </>
        }
      />
      <SlotWatch slots={page.slots} onChange={() => page.followSale()} />
      <ScrollView isWide>
        <ProductGallery page={page} frame={openedFrom.stall?.frame} />
        <div className={styles.content}>
          <h2 className={styles.name}>{product.name}</h2>
          <div className={styles.prices}>
            <ProductPrices
              prices={pagePrices(product, openedFrom.flashSaleItem && openedFrom.scheme)}
              isInline
            />
            <MemberPriceTag product={product} showPrice />
            {product.type !== ProductType.pwp && <FavoriteHeart product={product} source="product_detail" />}
          </div>
          {!isFirstFrame && (
            <>
              <MemberPriceRows page={page} openedFrom={openedFrom} />
              <Promotions page={page} />
              <ProductDescription html={product.fullDescription || product.description} />
              <ProductInfoTable product={product} />
            </>
          )}
        </div>
        {!isFirstFrame && <Others page={page} />}
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={() => showVariants(page, openedFrom)}>
          <ShoppingCart size={20} /> {text("product_detail_add_to_cart")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});

/** What else the shopper may want. */
const Others = observer(function Others({ page }: { page: ProductProvider }) {
  // As long as useLoaded gives nothing, the empty list keeps the whole section away, heading
  // included.
  const together = useLoaded(page.buyTogetherProducts) ?? [];
  // The grid and its indicator must get this same source, or the indicator would tell of another
  // list than the one shown.
  const { couldBeLike } = page;
  return (
    <>
      {together.length > 0 && (
        <section className={styles.others}>
          <h2>{text("product_detail_buy_together")}</h2>
          <ProductRow products={together} source="product_detail" />
        </section>
      )}
      <section className={styles.others}>
        <h2>{text("product_detail_could_be_like")}</h2>
        <div className={styles.grid}>
          <PagedGrid
            source={couldBeLike}
            gap={8}
            ratio={0.6}
            indicator={<ProductLoadmoreIndicator source={couldBeLike} />}
          >
            {product => <CategoryProductBox product={product} source="product_detail" replaceOnTap />}
          </PagedGrid>
        </div>
      </section>
    </>
  );
});
