/*
 * Draws a button with a greeting in it and decides on each tap where it leads: to the choice of a
 * store, to a message that the store doesn't sell online, or to the search. Only the last case is
 * logged.
 */
import { Search } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { titleOf } from "~/model/start/appInfoParts";
import { ListStore } from "~/provider/store/ListStore";
import { FittedText } from "~/ui/FittedText";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./SearchAppBar.module.css";

/** Looks like a search box and leads to the search, where the current store sells online. */
export const SearchAppBar = observer(function SearchAppBar({ screen }: { screen: string }) {
  const sellsOnline = read(ListStore).enableOrderOnline();
  const search = () => {
    // Has to be checked first: without a store the shopper needs the choice of one, not a message
    // about a store that doesn't sell online.
    if (GlobalConfig.storeId === -1) return void navigator.push("/choose-store");
    if (!sellsOnline) return AppSnackBar.showFlushbar(text("e_store_not_online"));
    appAnalytics.logNewEventSystem("001", "click_on_the_search_box", screen, {});
    appAnalytics.logUsingSearchBar();
    void navigator.push("/ecm-search-product");
  };
  return (
    <button type="button" className={styles.box} onClick={search}>
      <Search size={18} color="var(--primary)" />
      <FittedText short={text("hint_text_search")}>{greet()}</FittedText>
    </button>
  );
});

function greet(): string {
  const { appInfo, userInfoLoyalty } = GlobalConfig;
  const name = userInfoLoyalty?.firstName;
  // The name is given through a function, because in a plain replacement string a `$` could have a
  // special meaning. Only the first `[name]` is replaced.
  return name && appInfo
    ? titleOf(appInfo.searchGreeting).replace("[name]", () => name)
    : text("e_search_greeting_not_login");
}
