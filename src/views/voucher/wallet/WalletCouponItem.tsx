/*
 * Draws one voucher card for the wallet and its history. An active card opens the detail page by
 * itself or by its button, and hands the coupon over with the push. Any other card gets no
 * handlers, and its button text tells why.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isUsed, toTrackingJson } from "~/model/voucher/voucherFacts";
import { navigator } from "~/ui/navigator/Navigator";
import { VoucherCard } from "../VoucherCard";

interface Props {
  coupon: VoucherLoyalty;
  /** Whether it can still be used. */
  isActive?: boolean;
}

/** A voucher of the member. */
export const WalletCouponItem = observer(function WalletCouponItem({ coupon, isActive = false }: Props) {
  const open = () => void navigator.push("/loyalty_my_wallet_detail", { coupon });
  const use = () => {
    // Only the button logs these two events, before the page changes; a press on the card itself
    // calls `open` directly and logs nothing here.
    appAnalytics.logLoyaltyNewEventSystem("051.001", "use_voucher", toTrackingJson(coupon));
    appAnalytics.logLoyaltyNewEventSystem("052.000", "view_detail_voucher", toTrackingJson(coupon));
    open();
  };
  // Matters only when `isActive` is false. Whatever isn't used counts as expired, without a look
  // at the date.
  const gone = isUsed(coupon) ? "vc_used" : "k_personalize_status_expired";
  return (
    <VoucherCard
      voucher={coupon}
      onOpen={isActive ? open : undefined}
      button={text(isActive ? "use_now" : gone)}
      onPress={isActive ? use : undefined}
    />
  );
});
