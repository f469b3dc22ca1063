/*
 * Lists the vouchers that can no longer be used, from the `history` of the same provider that
 * serves the wallet page. Coming to the page loads a finished list again, and pulling it does so
 * at any time. The cards get no `isActive`, which leaves them without a way to open or use the
 * voucher.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { MyWalletProvider } from "~/provider/voucher/MyWalletProvider";
import { AppBar } from "~/ui/AppBar";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { EmptyWallet } from "./EmptyWallet";
import styles from "./LoyaltyMyWallet.module.css";
import { WalletCouponItem } from "./WalletCouponItem";

/** The vouchers that the member has used, or not in time. */
export const LoyaltyMyWalletHistory = observer(function LoyaltyMyWalletHistory() {
  const { history } = read(MyWalletProvider);
  useEffect(() => {
    // A list whose load has not finished is left alone here, so this effect adds no second request
    // to it.
    if (history.isLoadFinish) void history.load();
  }, [history]);
  return (
    <>
      <AppBar title={text("my_wallet_history")} />
      <ScrollView onRefresh={() => history.load()}>
        <Loaded of={history} empty={<EmptyWallet />}>
          {coupons => (
            <div className={styles.list}>
              {coupons.map((coupon, i) => (
                <WalletCouponItem key={i} coupon={coupon} />
              ))}
            </div>
          )}
        </Loaded>
      </ScrollView>
    </>
  );
});
