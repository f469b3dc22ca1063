/*
 * Draws a round-the-page phone button for the current store's hotline. As an observer it comes and
 * goes with the switch for online orders and with the number.
 */
import { Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { callPhone } from "~/platform/app";
import styles from "./ECMFloatButton.module.css";

/** Calls the store, from wherever the shopper is on the page. */
export const ECMFloatButton = observer(function ECMFloatButton() {
  const { hotline } = currentStore;
  if (!remoteSwitches.statusOrderOnline || !hotline) return null;
  // The event is logged before the call, as dialling may take the shopper out of the app.
  const call = () => {
    appAnalytics.logOrderOnline();
    callPhone(hotline);
  };
  return (
    <button type="button" className={styles.button} aria-label={text("call_store")} onClick={call}>
      <Phone fill="currentColor" strokeWidth={0} />
    </button>
  );
});
