/*
 * Renders the cart's vouchers as one wide button, which leads a member to the choice of vouchers
 * and a guest to the sign-in. The vouchers come from ECMProvider during the observer's render, so
 * the component keeps no list of its own.
 */
import { ChevronRight, TicketPercent } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatDiscount } from "~/model/cart/cartVouchers";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";
import styles from "./CartVouchers.module.css";

/** So many vouchers are named; of the others there is only the number. */
const NAMED = 3;

/** The vouchers of the cart, and the way to choose them. */
export const CartVouchers = observer(function CartVouchers() {
  const { vouchers } = read(ECMProvider);
  const choose = () => {
    // The tap is logged before the sign-in is checked, so those of guests count too.
    appAnalytics.logLoyaltyNewEventSystem("061.000", "load_page_shopping_cart");
    if (GlobalConfig.isLogin) void navigator.push("/loyalty_voucher_checkout");
    else openSignIn();
  };
  // Five vouchers give three chips and "+2", exactly three give no number, and none gives the
  // invitation to add one.
  return (
    <button type="button" className={styles.vouchers} onClick={choose}>
      <TicketPercent size={20} />
      <span>
        {text("opc_promotion_code")}
        <span className={styles.chips}>
          {vouchers.slice(0, NAMED).map((voucher, i) => (
            <b key={i}>{formatDiscount(voucher)}</b>
          ))}
          {vouchers.length > NAMED && <b>+{vouchers.length - NAMED}</b>}
          {vouchers.length === 0 && <span>{text("opc_add_promotion_code")}</span>}
        </span>
      </span>
      <ChevronRight size={20} />
    </button>
  );
});
