/*
 * Shows the member's usable vouchers as a list that can be sorted and refreshed. Loading and the
 * empty case hang on `wallet.coupons`, while the cards are drawn from `wallet.walletCoupons`, both
 * held by the provider that the history page reads too. The sort button passes the present choice
 * to a sheet and hands the answer back to the provider, so this page keeps no state of its own.
 */
import { History } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { MyWalletProvider } from "~/provider/voucher/MyWalletProvider";
import { AppBar } from "~/ui/AppBar";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { FilterButton } from "../FilterButton";
import { chooseVouchers } from "../listing/VoucherFilterSheet";
import { EmptyWallet } from "./EmptyWallet";
import styles from "./LoyaltyMyWallet.module.css";
import { WalletCouponItem } from "./WalletCouponItem";

/** The vouchers that the member can still use. */
export const LoyaltyMyWallet = observer(function LoyaltyMyWallet() {
  const wallet = read(MyWalletProvider);
  // Runs on mounting, and again only if the provider is another object. While `isLoadFinish` is
  // false it starts no load, but the page view is logged either way.
  useEffect(() => {
    // What there is stays in sight meanwhile.
    if (wallet.coupons.isLoadFinish) void wallet.coupons.load();
    appAnalytics.logLoyaltyNewEventSystem("051.000", "load_page_my_wallet");
  }, [wallet]);
  const choose = async () => {
    // The sheet starts from the wallet's present choice. A falsy answer leaves that choice as it
    // was.
    const chosen = await chooseVouchers({ choice: wallet.choice, newestKey: "newest_exchange" });
    if (chosen) wallet.updateSelectedFilter(chosen);
  };
  const history = (
    <button
      type="button"
      className={styles.history}
      aria-label={text("my_wallet_history")}
      onClick={() => navigator.push("/loyalty_my_wallet_history")}
    >
      <History />
    </button>
  );
  return (
    <>
      <AppBar title={text("my_wallet")} actions={history} />
      <ScrollView onRefresh={() => wallet.coupons.load()}>
        <Loaded of={wallet.coupons} empty={<EmptyWallet />}>
          {() => (
            <div className={styles.list}>
              <FilterButton onPress={choose}>{text("sort_by")}</FilterButton>
              {wallet.walletCoupons.map((coupon, i) => (
                <WalletCouponItem key={i} coupon={coupon} isActive />
              ))}
            </div>
          )}
        </Loaded>
      </ScrollView>
    </>
  );
});
