/*
 * Shows one tab for each scheme of a campaign and a paged product list for the chosen one. The
 * index is the state that ties it together: it selects the tab, the product source and the scheme
 * that is logged. Sources are made once for all schemes and matched to them by position, so the
 * order of the schemes must not change while the view is mounted.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { CampaignLoadMoreProduct } from "~/provider/campaign/CampaignLoadMoreProduct";
import { PagedList } from "~/ui/list/PagedList";
import { Tabs } from "~/ui/tabs/Tabs";
import { pageId, tabId, useTabs } from "~/ui/tabs/tabsContext";
import { ProductLoadmoreIndicator } from "../product/list/ProductLoadmoreIndicator";
import { openProduct } from "../product/openProduct";
import { ECMProductTitle } from "../product/tile/ECMProductTitle";
import { SchemeTabBar } from "./SchemeTabBar";

interface Props {
  campaign: CampaignItem;
  schemeActiveId: number;
}

/** The schemes of a campaign, and the products of the one that is chosen. */
export const CampaignCategoryView = observer(function CampaignCategoryView(props: Props) {
  const { campaign, schemeActiveId } = props;
  const { schemes, tabs } = campaign;
  // An unknown id gives -1, which Math.max raises to 0. With schemes 11 and 12, asking for 12
  // starts at index 1 and asking for 99 at index 0. This is only the start: a later change of
  // schemeActiveId doesn't move the tab.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      schemes.findIndex(({ id }) => id === schemeActiveId),
    ),
  );
  // What a tab has loaded stays while the shopper looks at another one.
  const [sources] = useState(() =>
    schemes.map(({ id }) => new CampaignLoadMoreProduct(campaign.id ?? 0, id)),
  );
  // The set is changed in place and never replaced, so adding to it causes no new drawing. It
  // makes a tab count as visited once, however often the shopper comes back to it.
  const [seen] = useState(() => new Set<number>());
  useEffect(() => {
    if (!schemes[index] || seen.has(index)) return;
    seen.add(index);
    logVisit(campaign, index);
  }, [campaign, schemes, seen, index]);

  // A campaign without schemes has no source and draws nothing. The return has to stay below the
  // hooks, which React needs in the same order each time.
  const source = sources[index];
  if (!source) return null;
  // The key on the list makes React mount a fresh one for each tab, while the products stay in the
  // source.
  return (
    <Tabs index={index} onSelect={setIndex}>
      <SchemeTabBar schemes={schemes} look={tabs} />
      <Page>
        <PagedList key={index} source={source} indicator={<ProductLoadmoreIndicator source={source} />}>
          {product => (
            <ECMProductTitle
              product={product}
              source="campaign_page"
              campaign={campaign}
              onPress={() => open(product, campaign)}
            />
          )}
        </PagedList>
      </Page>
    </Tabs>
  );
});

/**
 * Must be drawn inside Tabs, since it takes the id and index from there to link the panel with its
 * tab.
 */
function Page({ children }: { children: ReactNode }) {
  const { id, index } = useTabs();
  return (
    <div role="tabpanel" id={pageId(id, index)} aria-labelledby={tabId(id, index)}>
      {children}
    </div>
  );
}

/**
 * Needs an index that has a scheme; the effect checks that before it calls.
 */
function logVisit({ id: campaign_id, name: campaign_name, schemes }: CampaignItem, index: number): void {
  const { id, nameVi: name } = schemes[index];
  const values = { id, name, campaign_id, campaign_name };
  appAnalytics.logNewEventSystem("011", "click_tab_campaign", "campaign_page", values);
  appAnalytics.logEventStallLandingPage("Landing_Scheme_click", { name });
}

function open(product: ECMProduct, { id, name }: CampaignItem): void {
  appAnalytics.logEventOpenProductStall("Landing_Product_click", product);
  const metadata = { campaign_id: id, campaign_name: name };
  void openProduct(product, { source: "campaign_page", metadata });
}
