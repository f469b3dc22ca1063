/*
 * Shows two cards, one leading to the voucher wallet and one to the points page, both fed by the
 * pointResponse of GetPointProvider. Whether the points are readable is local state, so they are
 * hidden again after each new mount. The eye is a sibling of the points card and not a part of it,
 * so that a tap on it doesn't also open the page.
 */
import { ChevronRight, Eye, EyeOff } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { vouchersOf } from "~/locale/counted";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { useLoaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./VoucherAndPoint.module.css";

/** What the member has: vouchers, and points, which stay hidden until they want to see them. */
export const VoucherAndPoint = observer(function VoucherAndPoint() {
  const points = read(GetPointProvider);
  const [isShown, setShown] = useState(false);
  // The voucher count needs this response even while the points stay hidden; until it has data, a
  // dash stands for the count.
  useLoaded(points.pointResponse);
  // The event is logged before the page changes, and the navigation isn't waited for.
  const openWallet = () => {
    appAnalytics.logLoyaltyNewEventSystem("021.006", "my_voucher_wallet", storeOfEvent());
    void navigator.push("/loyalty_my_wallet");
  };
  const openPoints = () => {
    appAnalytics.logLoyaltyNewEventSystem("021.004", "click_quill_program", storeOfEvent());
    void navigator.push("/redeem_cash_coupon");
  };
  // Flips between the points and a mask of six asterisks, whose fixed length doesn't tell how many
  // digits the number has.
  const toggle = () => {
    appAnalytics.logLoyaltyNewEventSystem("021.001", "check_point", storeOfEvent());
    setShown(!isShown);
    // Without data, a tap on the eye also starts another load, whichever way it flips. It isn't
    // awaited, so the flip shows at once and the number follows.
    if (!points.pointResponse.data) void points.pointResponse.load();
  };
  // The icon tells what a tap will do, not what is the case: the crossed-out eye shows while the
  // points are readable.
  const EyeIcon = isShown ? EyeOff : Eye;
  return (
    <div className={styles.cards}>
      <button type="button" className={styles.card} onClick={openWallet}>
        <b>
          {text("my_voucher")} <ChevronRight size={18} />
        </b>
        <span>
          <img src="/assets/images/loyalty/coupon.svg" width={20} height={20} alt="" />
          {points.pointResponse.data ? vouchersOf(points.totalVouchers) : "–"}
        </span>
      </button>
      <div className={styles.points}>
        <button type="button" className={styles.card} onClick={openPoints}>
          <b>
            {text("quill_point")} <ChevronRight size={18} />
          </b>
          <span>
            <img src="/assets/images/quill_logo.svg" width={20} height={20} alt="" />
            {isShown ? points.shown.point : "******"}
          </span>
        </button>
        <button
          type="button"
          className={styles.eye}
          aria-label={text(isShown ? "hide_points" : "show_points")}
          onClick={toggle}
        >
          <EyeIcon size={20} />
        </button>
      </div>
    </div>
  );
});
