/*
 * Builds a page with banners, a description and a list of products that loads page by page. The
 * caller supplies the fetching and the drawing of a product, so the same page serves different
 * kinds of lists. The outer component only ties the inner one to the store: a new store id mounts
 * it afresh, with a new source and the list begun again. The inner one watches the scrolling to
 * decide when the bar shows the title.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductPage } from "~/model/product/ProductPage";
import { type BilingualText, titleOf } from "~/model/start/appInfoParts";
import { SchemeLoadMoreProduct } from "~/provider/product/SchemeLoadMoreProduct";
import { AppBar } from "~/ui/AppBar";
import { Carousel } from "~/ui/Carousel";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { ServerHtml } from "~/ui/ServerHtml";
import { ECMIcon } from "../cart/ECMIcon";
import { BannerHead } from "../home/banner/BannerHead";
import { ProductLoadmoreIndicator } from "../product/list/ProductLoadmoreIndicator";
import styles from "./QuickDetailPage.module.css";

interface Props {
  title: string;
  /** As HTML. */
  description: BilingualText;
  /** Their addresses. */
  banners: string[];
  fetchProducts: (page: number) => Promise<ProductPage | undefined>;
  /** Draws a product. */
  children: (product: ECMProduct) => ReactNode;
}

/** How far the shopper has scrolled when the bar takes over the title. */
const TITLE_GONE = 94;

/** The page of a counter or a category of the fast delivery: its banners, what it says of itself, and its products. */
export const QuickDetailPage = observer(function QuickDetailPage(props: Props) {
  // Another store has other products.
  return <Detail key={GlobalConfig.storeId} {...props} />;
});

const Detail = observer(function Detail(props: Props) {
  const { title, description, banners, fetchProducts, children } = props;
  // The source is made once for each mount with the `fetchProducts` of that moment. A different
  // function passed later has no effect until the key changes.
  const [source] = useState(() => new SchemeLoadMoreProduct(fetchProducts));
  const view = useRef<HTMLDivElement>(null);
  const isTitleGone = useIsScrolled(view, TITLE_GONE);
  // The bar holds an empty span as long as the heading below is in view, so the title isn't shown
  // twice.
  return (
    <>
      <AppBar title={title} actions={<ECMIcon source="product_detail" />}>
        {!isTitleGone && <span />}
      </AppBar>
      <ScrollView isWide view={view} onRefresh={source.refreshInPlace}>
        {banners.length > 0 && (
          <BannerHead>
            <Carousel label={title} className={styles.banners} isEndless>
              {banners.map((image, i) => (
                <div key={i} className={styles.banner}>
                  <CustomNetworkImage image={image} fit="cover" alignment="bottom" />
                </div>
              ))}
            </Carousel>
          </BannerHead>
        )}
        <div className={styles.about}>
          <h2>{title}</h2>
          {description.vi && <ServerHtml html={titleOf(description)} />}
        </div>
        <PagedList source={source} indicator={<ProductLoadmoreIndicator source={source} />}>
          {children}
        </PagedList>
      </ScrollView>
    </>
  );
});

/**
 * Tells whether the element has been scrolled further than the distance. It starts as false and is
 * looked at only when a scroll event comes.
 */
function useIsScrolled(view: { current: HTMLElement | null }, distance: number): boolean {
  const [isScrolled, setIsScrolled] = useState(false);
  useEffect(() => {
    const element = view.current;
    // The distance itself doesn't count: with 94, a position of 94 gives false and 95 gives true.
    // Setting the same value again changes nothing, so the page is drawn anew only when the limit
    // is crossed.
    const follow = () => setIsScrolled((element?.scrollTop ?? 0) > distance);
    // Passive, as the listener never stops the scrolling and the browser needn't wait for it.
    element?.addEventListener("scroll", follow, { passive: true });
    // Removal needs the very function that was added, which is why `follow` has a name.
    return () => element?.removeEventListener("scroll", follow);
  }, [view, distance]);
  return isScrolled;
}
