/*
 * Lists a member's orders, by way of delivery and step when the remote switch is on, or else in
 * one list. Unless the caller names the way of delivery, the page loads the standard list first
 * and turns to the instant one only if that alone has orders. News of an order and a return to the
 * page both lead to the same refresh, which reloads the list in sight and empties its siblings.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { orderSteps } from "~/model/order/TrackingDetail";
import { HistorySource } from "~/provider/order/HistorySource";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Indicator } from "~/ui/Indicator";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { RequestLoginView } from "~/ui/RequestLoginView";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import { useWhenBack } from "~/ui/useWhenBack";
import { ShopButton } from "~/views/navigation/ShopButton";
import type { Pages } from "~/views/pages";
import { InstantTabbar } from "~/views/product/list/InstantTabbar";
import { HistoryItem } from "./HistoryItem";
import { openOrder } from "./openOrder";
import { tellOfOrders } from "./tellOfOrders";

/** The orders of each way of delivery, a list for each step. */
const makeLists = () => {
  // The position of a list is its step: `standard[3]` holds the orders at `orderSteps[3]`. `tab`
  // and `step` are indexes into these arrays.
  const listsOf = (typeOrder: 0 | 1) => orderSteps.map(status => new HistorySource({ status, typeOrder }));
  return {
    instant: listsOf(1),
    standard: listsOf(0),
    all: [new HistorySource({ status: "all", typeOrder: 0 })],
  };
};

/** The member's orders. */
export const ECMHistoryView = observer(function ECMHistoryView(props: Pages["/ecm-history"]) {
  const { tab = 1 } = props;
  const { isLogin } = GlobalConfig;
  const hasSteps = remoteSwitches.isOn("orderHistoryStatus");
  // The function itself is passed, so the sources are made once and keep their rows over later
  // renders.
  const [lists] = useState(makeLists);
  const [step, setStep] = useState(tab);
  /** None until it is known which of them to open. */
  const [kind, setKind] = useState(props.isInstant);
  const isInstant = kind ?? false;
  // The search runs only while the kind is open. A choice made meanwhile wins: if the member has
  // set false and the search finds true, `false ?? true` stays false.
  useEffect(() => {
    const isOpen = kind === undefined && hasSteps && isLogin;
    if (isOpen) void areFast(lists, tab).then(found => setKind(chosen => chosen ?? found));
  }, [kind, hasSteps, isLogin, lists, tab]);
  const shown = hasSteps ? lists[isInstant ? "instant" : "standard"] : lists.all;

  const refresh = () => {
    // Without steps `shown` has a single list, so the index must be 0 whatever `tab` said.
    const looked = shown[hasSteps ? step : 0];
    // Those out of sight are loaded when they are looked at.
    for (const list of shown) if (list !== looked) list.empty();
    void looked.refreshInPlace();
  };
  // Without a dependency list the listener is replaced after each render, so it calls the
  // `refresh` that knows the present step and kind. The returned function stops the one before.
  useEffect(() => tellOfOrders(refresh));
  useWhenBack(() => isLogin && refresh());

  const lookAt = (step: number) => {
    // Picking a step settles the kind as well. Otherwise a search still under way could swap the
    // lists under the member's eyes.
    setKind(isInstant);
    setStep(step);
  };
  const switchTo = (toInstant: boolean) => {
    // Orders may have moved on since these were looked at.
    for (const list of lists[toInstant ? "instant" : "standard"]) list.empty();
    setKind(toInstant);
  };

  if (!isLogin) {
    return (
      <>
        <AppBar title={text("e_history_title")} />
        <RequestLoginView />
      </>
    );
  }
  // While the kind is still open, an empty standard list shows a spinner, since the instant orders
  // may be about to take its place.
  const orders = (list: HistorySource) => (
    <ScrollView key={shown.indexOf(list)} onRefresh={list.refreshInPlace}>
      <PagedList
        source={list}
        indicator={<OrdersIndicator source={list} isKnown={!hasSteps || kind !== undefined} />}
      >
        {order => <HistoryItem order={order} onOpen={id => openOrder(id, hasSteps ? step : 0)} />}
      </PagedList>
    </ScrollView>
  );
  // The key of `Tabs` changes with the kind, so a switch mounts them anew. The step survives, as
  // it is held by the page.
  return (
    <>
      <AppBar title={text("e_history_title")} />
      {hasSteps ? (
        <>
          <InstantTabbar isInstant={isInstant} onChange={switchTo} />
          <Tabs key={`${isInstant}`} index={step} onSelect={lookAt}>
            <TabBar tabs={orderSteps.map(name => text(`e_tracking_${name}`))} />
            <TabPages>{shown.map(orders)}</TabPages>
          </Tabs>
        </>
      ) : (
        orders(lists.all[0])
      )}
    </>
  );
});

/** Whether only the fast deliveries have orders at a step. */
async function areFast({ standard, instant }: ReturnType<typeof makeLists>, step: number): Promise<boolean> {
  // The load must finish before its state is read. With orders at step 1 in the standard list the
  // answer is false without asking for the instant ones; with none at step 3, the instant list
  // decides.
  await standard[step].loadData();
  if (standard[step].loadState !== "empty") return false;
  await instant[step].loadData();
  return instant[step].items.length > 0;
}

function OrdersIndicator({ source, isKnown }: { source: HistorySource; isKnown: boolean }) {
  return (
    <LoadMoreIndicator
      source={source}
      loadingMoreTextKey="e_loadmore_loading_more_item"
      finishedTextKey="e_loaded_all_the_order_items"
      empty={isKnown ? <EmptyListUI titleKey="e_load_more_empty" button={<ShopButton />} /> : <Indicator />}
    />
  );
}
