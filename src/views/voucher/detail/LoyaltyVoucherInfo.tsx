import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/formatTime";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isForShops } from "~/model/voucher/voucherFacts";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { openCart } from "~/views/cart/openCart";
import { showRewardCode } from "./RewardCodeSheet";
import { VoucherPage } from "./VoucherPage";

interface Props {
  voucher: VoucherLoyalty;
  /** Whether its code is shown at once. */
  showqr: boolean;
}

/** A voucher that the member has, with its code for the till. */
export const LoyaltyVoucherInfo = observer(function LoyaltyVoucherInfo({ voucher, showqr }: Props) {
  useEffect(() => {
    if (showqr) showRewardCode(voucher);
  }, [voucher, showqr]);
  const isAtTill = isForShops(voucher);
  const button = text(isAtTill ? "show_voucher_qr" : "apply_to_cart");
  return (
    <VoucherPage
      voucher={voucher}
      period={periodOf(voucher)}
      foot={
        <PrimaryButton onPress={() => (isAtTill ? showRewardCode(voucher) : openCart())}>
          {button}
        </PrimaryButton>
      }
    />
  );
});

/** From when to when it can be used. What was exchanged has dates of its own. */
function periodOf({ tokenInfo, startDate, endDate }: VoucherLoyalty): string {
  const dates = [tokenInfo?.validFrom || startDate, tokenInfo?.validTo || endDate];
  const days = dates.map(dayOf).filter(Boolean);
  return days.length > 0 ? `${text("usage_period")}: ${days.join(" - ")}` : "";
}
