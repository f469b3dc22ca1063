/*
 * Shows one voucher with its expiry line and a single button at the foot. Where the voucher is for
 * shops, the button shows its code; otherwise it opens the cart. Products are listed only for two
 * values of `vouchersType`.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isForShops } from "~/model/voucher/voucherFacts";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { openCart } from "~/views/cart/openCart";
import { showRewardCode } from "../detail/RewardCodeSheet";
import { VoucherPage } from "../detail/VoucherPage";
import { LoyaltyVoucherProductSlide } from "../product/LoyaltyVoucherProductSlide";
import { expiryLine } from "../voucherTexts";

/** A voucher of the member's wallet, and the way to use it. */
export const WalletCouponDetailView = observer(function WalletCouponDetailView(props: {
  coupon: VoucherLoyalty;
}) {
  const { coupon } = props;
  // Decides both the button's action and its label, so the two can't disagree: true gives
  // `showRewardCode` with "open_qr", false gives `openCart` with "apply_to_cart".
  const isAtTill = isForShops(coupon);
  return (
    <VoucherPage
      voucher={coupon}
      period={expiryLine(coupon)}
      foot={
        <PrimaryButton onPress={() => (isAtTill ? showRewardCode(coupon) : openCart())}>
          {text(isAtTill ? "open_qr" : "apply_to_cart")}
        </PrimaryButton>
      }
    >
      {(coupon.vouchersType === "Voucher" || coupon.vouchersType === "PMH") && (
        <LoyaltyVoucherProductSlide voucher={coupon} />
      )}
    </VoucherPage>
  );
});
