/*
 * Shows the current store, or the last one if there is no current one, and opens the picker on a
 * tap. The tap is logged twice, once with the store as it was before the choice.
 */
import { ChevronDown, MapPin } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./StoreBar.module.css";

/** The current store's name; a tap opens the store picker. */
export const StoreBar = observer(function StoreBar({ screen }: { screen: string }) {
  // May find nothing: the bar then shows the invitation to choose a store, and the event goes out
  // with both store fields undefined.
  const store = currentStore.findCurrentOrLastStore();
  const chooseStore = () => {
    appAnalytics.logChangeStoreDeliveryFrom();
    appAnalytics.logNewEventSystem("002", "pick_store", screen, {
      store_id: store?.storeID,
      store_name: store?.name,
    });
    void navigator.push("/choose-store");
  };
  return (
    <button type="button" className={styles.bar} onClick={chooseStore}>
      <MapPin size={18} />
      <span>{store?.name ?? text("choose_store_title")}</span>
      <ChevronDown size={18} />
    </button>
  );
});
