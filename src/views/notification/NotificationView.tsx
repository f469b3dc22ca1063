/*
 * Shows the provider's notification sources as tabs, each a paged list that can be pulled to
 * refresh. The chosen tab is kept in the provider, not in the component. Before a list is drawn,
 * its type decides whether a sign-in or a store is needed first, and a prompt then takes its
 * place.
 */
import { CheckCheck } from "lucide-react";
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NotificationType } from "~/model/notification/NotificationType";
import { NotificationProvider } from "~/provider/notification/NotificationProvider";
import type { NotificationSource } from "~/provider/notification/NotificationSource";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { RequestLoginView } from "~/ui/RequestLoginView";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import { ShopButton } from "~/views/navigation/ShopButton";
import { NoStore } from "../store/NoStore";
import { NotificationSection } from "./NotificationSection";

/** The notification centre: offers, and what becomes of the orders. */
export const NotificationView = observer(function NotificationView() {
  const notifications = read(NotificationProvider);
  // The provider's state is written inside a MobX action, so that observers react once the change
  // is complete.
  const select = (index: number) => runInAction(() => (notifications.currentTabIndex = index));
  const markAll = async () => {
    // The text depends on the outcome: only a truthy result confirms the marking, otherwise the
    // loading error is shown.
    const isDone = await notifications.resetTotalNumberNotifications();
    AppSnackBar.showFlushbar(text(isDone ? "mark_all_as_read" : "load_error_message"), { duration: 1000 });
  };
  // Labels and pages are matched by position alone: the first label names the first of
  // `notifications.sources`. A source added or moved there needs the same change in `tabs`.
  return (
    <>
      <AppBar
        title={text("nt_notification")}
        actions={
          <button type="button" aria-label={text("mark_all_as_read")} onClick={markAll}>
            <CheckCheck />
          </button>
        }
      />
      <Tabs index={notifications.currentTabIndex} onSelect={select}>
        <TabBar
          label={text("nt_notification")}
          tabs={[text("e_promotion"), text("notification_tab_order")]}
        />
        <TabPages swipe>
          {notifications.sources.map(source => (
            <NotificationList key={source.type} source={source} />
          ))}
        </TabPages>
      </Tabs>
    </>
  );
});

const NotificationList = observer(function NotificationList({ source }: { source: NotificationSource }) {
  // This comes before `PagedList` is created, so a guest's order list isn't mounted at all. The
  // promotions don't depend on signing in.
  if (source.type === NotificationType.order && !GlobalConfig.isLogin) return <RequestLoginView />;
  // An id of -1 counts as no store, and only the promotions are held back by it.
  if (source.type === NotificationType.promotion && GlobalConfig.storeId === -1) return <NoStore />;
  // A pull renews the unread state along with the list, so that the bell and the rows don't drift
  // apart. Both run side by side; the promise fulfils when both have, and rejects as soon as one
  // does.
  const refresh = () => Promise.all([read(NotificationProvider).unread.load(), source.refreshInPlace()]);
  // The indicator and the list must share one source, because the indicator tells of the loading
  // that the list causes.
  const indicator = (
    <LoadMoreIndicator
      source={source}
      loadingTextKey="noti_loading"
      loadingMoreTextKey="noti_load_more"
      finishedTextKey="noti_loaded_all_items"
      empty={<EmptyListUI titleKey="noti_empty_items" button={<ShopButton />} />}
    />
  );
  return (
    <ScrollView onRefresh={refresh}>
      <PagedList source={source} indicator={indicator}>
        {item => <NotificationSection item={item} />}
      </PagedList>
    </ScrollView>
  );
});
