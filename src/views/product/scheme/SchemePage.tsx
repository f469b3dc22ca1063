import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ScreenEvents } from "~/core/analytics/eventCodes";
import { hex2Color } from "~/core/utility";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductPage } from "~/model/product/ProductPage";
import type { StallItem } from "~/model/stall/StallItem";
import { SchemeLoadMoreProduct } from "~/provider/product/SchemeLoadMoreProduct";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { Tabs } from "~/ui/tabs/Tabs";
import { pageId, tabId, useTabs } from "~/ui/tabs/tabsContext";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { SearchAppBar } from "~/views/home/SearchAppBar";
import { ProductLoadmoreIndicator } from "../list/ProductLoadmoreIndicator";
import { openProduct } from "../openProduct";
import { ECMProductTitle } from "../tile/ECMProductTitle";
import { openBanner, SchemeBanners } from "./SchemeBanners";
import styles from "./SchemePage.module.css";
import { SchemeTabBar } from "./SchemeTabBar";

interface Props {
  /** Whose page it is. */
  of: Pick<CampaignItem, "name" | "headerColor" | "backgroundColor" | "banners" | "schemes" | "tabs">;
  /** The scheme to begin with. One that isn't there stands for the first. */
  schemeActiveId: number;
  fetchProducts: (schemeId: number, page: number) => Promise<ProductPage | undefined>;
  /** What its products hang on besides: when it changes, they are loaded anew. */
  edition?: number;
  /** The page as the events name it, the event of its tabs, and what each event tells of whose page it is. */
  screen: string;
  tabEvent?: ScreenEvents["011"];
  owner: Record<string, unknown>;
  onBannerTap?: () => void;
  /** Loads anew what the page itself shows, when the shopper asks for its products anew. */
  onRefresh?: () => Promise<unknown>;
  /** Draws a product of a scheme in another way, and what stays in sight above them. */
  drawProduct?: (product: ECMProduct, schemeId: number) => ReactNode;
  drawHead?: (schemeId: number) => ReactNode;
  /** The stall whose page it is, if it is one's. Its products are opened and added as those of that stall. */
  stall?: StallItem;
}

/** The page of a campaign, a stall or a flash sale in its own colours: its banners, and the products of each scheme. */
export const SchemePage = observer(function SchemePage(props: Props) {
  const { of: shown, schemeActiveId, fetchProducts, screen, tabEvent, owner, onBannerTap, stall } = props;
  const { drawProduct, drawHead, onRefresh, edition } = props;
  const { name, headerColor, backgroundColor, banners, schemes, tabs } = shown;
  const [activeId, setActiveId] = useState(schemeActiveId);
  const index = Math.max(
    0,
    schemes.findIndex(({ id }) => id === activeId),
  );
  const scheme = schemes.at(index);
  // What a tab has loaded stays while the shopper looks at another one.
  const [sources] = useState(() => new Map<number, SchemeLoadMoreProduct>());
  const sourceOf = (id: number) => {
    const source = sources.get(id) ?? new SchemeLoadMoreProduct(page => fetchProducts(id, page));
    sources.set(id, source);
    return source;
  };
  const source = scheme && sourceOf(scheme.id);
  useEffect(() => {
    for (const loaded of sources.values()) void loaded.refreshInPlace();
  }, [sources, edition]);

  // The bar of the tabs stays where it is. A tab that was left further down its list comes back there.
  const view = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const [tops] = useState(() => new Map<number, number>());
  const select = (next: number) => {
    if (scheme && view.current) tops.set(scheme.id, view.current.scrollTop);
    setActiveId(schemes[next].id);
  };
  const schemeId = scheme?.id;
  const placedId = useRef(schemeId);
  useLayoutEffect(() => {
    if (!view.current || !list.current || schemeId === undefined || placedId.current === schemeId) return;
    placedId.current = schemeId;
    const { offsetTop: edge } = list.current;
    const left = tops.get(schemeId) ?? 0;
    const top = left > edge ? left : Math.min(view.current.scrollTop, edge);
    // From a list that is still short, the browser would go back down as soon as it grows, had nobody scrolled it.
    view.current.scrollTo({ top: 0 });
    view.current.scrollTo({ top });
  }, [schemeId, tops]);

  const [seen] = useState(() => new Set<number>());
  useEffect(() => {
    if (!tabEvent || !scheme || seen.has(scheme.id)) return;
    seen.add(scheme.id);
    const { id, nameVi: name } = scheme;
    appAnalytics.logNewEventSystem("011", tabEvent, screen, { id, name, ...owner });
    appAnalytics.logEventStallLandingPage("Landing_Scheme_click", { name });
  }, [scheme, seen, tabEvent, screen, owner]);

  const open = (product: ECMProduct) => {
    appAnalytics.logEventOpenProductStall("Landing_Product_click", product);
    void openProduct(product, { source: screen, metadata: owner, stall });
  };
  return (
    <>
      <AppBar title={name} colour={hex2Color(headerColor)} actions={<ECMIcon source={screen} />}>
        <SearchAppBar screen={screen} />
      </AppBar>
      <ScrollView
        view={view}
        className={styles.view}
        isWide
        onRefresh={source && (() => Promise.all([source.refreshInPlace(), onRefresh?.()]))}
      >
        <div className={styles.page} style={{ background: hex2Color(backgroundColor) }}>
          <div className={styles.banners}>
            <SchemeBanners
              banners={banners}
              onTap={banner => {
                onBannerTap?.();
                openBanner(banner);
              }}
            />
          </div>
          {source ? (
            <Tabs index={index} onSelect={select}>
              <div ref={list} className={schemes.length > 1 ? styles.tabs : undefined}>
                <div className={styles.pinned}>
                  <SchemeTabBar schemes={schemes} look={tabs} />
                  {drawHead?.(scheme.id)}
                </div>
                <Page>
                  <PagedList
                    key={scheme.id}
                    source={source}
                    indicator={<ProductLoadmoreIndicator source={source} />}
                  >
                    {product =>
                      drawProduct?.(product, scheme.id) ?? (
                        <ECMProductTitle
                          product={product}
                          source={screen}
                          stall={stall}
                          hasDeliveryBadge={!stall}
                          onPress={() => open(product)}
                        />
                      )
                    }
                  </PagedList>
                </Page>
              </div>
            </Tabs>
          ) : (
            <div className={styles.products}>
              <EmptyListUI titleKey="e_loadmore_empty" />
            </div>
          )}
        </div>
      </ScrollView>
    </>
  );
});

function Page({ children }: { children: ReactNode }) {
  const { id, index } = useTabs();
  return (
    <div
      className={styles.products}
      role="tabpanel"
      id={pageId(id, index)}
      aria-labelledby={tabId(id, index)}
    >
      {children}
    </div>
  );
}
