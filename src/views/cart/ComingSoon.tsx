/*
 * Tells the shopper that the store takes no online orders, in the store's own words where it has
 * some, and offers the way to choose another store.
 */
import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerWords } from "~/ui/ServerWords";
import { NoStore } from "../store/NoStore";

/** Stands in for the shop of a store that doesn't sell online. */
export const ComingSoon = observer(function ComingSoon() {
  // A storeId of -1 means that no store is chosen, so there is no message to look for.
  if (GlobalConfig.storeId === -1) return <NoStore />;
  // A missing store and an empty message end alike: the || below falls back to the translated
  // text.
  const message = currentStore.findCurrentStore()?.messageOffSaleOnline;
  return (
    <EmptyListUI
      image="order_online/coming-soon"
      titleKey="e_order_coming_soon_title"
      button={
        <PrimaryButton onPress={() => navigator.push("/choose-store")}>{text("s_changestore")}</PrimaryButton>
      }
    >
      <ServerWords>{message || text("e_order_coming_soon_body")}</ServerWords>
    </EmptyListUI>
  );
});
