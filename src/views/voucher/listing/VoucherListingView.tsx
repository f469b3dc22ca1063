/*
 * Puts the two voucher lists into tabs, with the member's balance above them when somebody is
 * signed in. Which tab is open is the provider's mode and not state of this view, so a tap goes
 * through switchVoucherType and comes back as the index. Points and the number of vouchers come
 * from GetPointProvider, which other code reloads or raises after a voucher has been given.
 */
import { Ticket } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { VoucherListingProvider } from "~/provider/voucher/VoucherListingProvider";
import { AppBar } from "~/ui/AppBar";
import { useLoaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import { CollectVouchers } from "./CollectVouchers";
import { PointVouchers } from "./PointVouchers";
import styles from "./VoucherListingView.module.css";

/**
 * The order is that of the tab labels and of the pages below; position 0 is "Collect". All three
 * have to be changed together.
 */
const MODES = ["Collect", "PointVoucher"] as const;

/** What the loyalty programme offers: for nothing, and for points. */
export const VoucherListingView = observer(function VoucherListingView({ tab }: { tab?: string }) {
  const provider = read(VoucherListingProvider);
  // Runs before the browser paints, so a link to the points tab doesn't flash the other one first.
  // Any text that isn't empty leads there; without one the provider's mode stays as it is.
  useLayoutEffect(() => {
    if (tab) provider.switchVoucherType("PointVoucher");
  }, [provider, tab]);
  // Reported once each time the view is mounted, not on each change of tab.
  useEffect(() => {
    appAnalytics.logLoyaltyNewEventSystem("031.000", "load_page_listing_voucher", storeOfEvent());
  }, []);
  // Only reports the tap. The switch itself is done by onSelect.
  const tap = (index: number) => {
    if (index === 0)
      appAnalytics.logLoyaltyNewEventSystem("031.001", "click_collect_voucher_tab", storeOfEvent());
    else appAnalytics.logLoyaltyNewEventSystem("031.002", "click_point_voucher_tab", storeOfEvent());
  };
  return (
    <>
      <AppBar title={text("voucher")} />
      {GlobalConfig.isLogin && <Balance />}
      <Tabs index={MODES.indexOf(provider.mode)} onSelect={index => provider.switchVoucherType(MODES[index])}>
        <TabBar tabs={[text("collect"), text("point_voucher")]} onTap={tap} />
        <TabPages>
          <CollectVouchers />
          <PointVouchers />
        </TabPages>
      </Tabs>
    </>
  );
});

/** What the member has: points, and vouchers in the wallet. */
const Balance = observer(function Balance() {
  const points = read(GetPointProvider);
  // Called for its effect; the result isn't needed, as the figures are read from shown.
  useLoaded(points.pointResponse);
  return (
    <div className={styles.balance}>
      <img src="/assets/images/quill_logo.svg" width={24} height={24} alt="" />
      <b>{points.shown.point}</b>
      <button type="button" onClick={() => navigator.push("/loyalty_my_wallet")}>
        <Ticket size={20} /> {points.shown.totalVouchers} <span>{text("my_wallet")}</span>
      </button>
    </div>
  );
});
