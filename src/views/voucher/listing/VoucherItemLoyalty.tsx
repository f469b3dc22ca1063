/*
 * Draws one voucher as a card with two ways to act: opening its details, or the button, whose
 * label and effect depend on the mode and the price. A free voucher is saved straight from the
 * list. One that costs points is only checked here, for membership and enough points, and then
 * leads to the details page. SavedVouchers is read while rendering, so the card follows when its
 * voucher is saved.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { toPointTrackingJson, toTrackingJson } from "~/model/voucher/voucherFacts";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import type { SelectVoucherMode } from "~/provider/voucher/VoucherListingProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { PointPrice } from "../detail/PointPrice";
import { hasPointsFor } from "../exchange/hasPointsFor";
import { askForMember, saveFreeVoucher } from "../save/saveVoucher";
import { VoucherCard } from "../VoucherCard";

interface Props {
  voucher: VoucherLoyalty;
  mode: SelectVoucherMode;
  /** Whether the member may spend points. */
  isEnabled?: boolean;
}

/** A voucher of the programme in a list. What costs nothing is saved at once; the page of others has their exchange. */
export const VoucherItemLoyalty = observer(function VoucherItemLoyalty(props: Props) {
  const { voucher, mode, isEnabled = true } = props;
  // One of the programme can be had again.
  const isDone = mode === "Collect" && voucher.campaignId === 0 && read(SavedVouchers).has(voucher);
  const open = () => {
    appAnalytics.logLoyaltyNewEventSystem("031.002", "click_view_detail_voucher", toTrackingJson(voucher));
    void navigator.push("/loyalty_voucher_detail", { voucher, fromCollect: mode === "Collect" });
  };
  // The tap is reported before any check, so taps that lead to nothing count too. The price
  // decides, not the mode. saveFreeVoucher asks guests to sign in by itself, while the other
  // branch has to do so before it looks at the points.
  const have = async () => {
    appAnalytics.logLoyaltyNewEventSystem("031.004", "click_exchange_voucher", toPointTrackingJson(voucher));
    if (voucher.quillPoint <= 0) await saveFreeVoucher(voucher);
    else if (!askForMember() && (await hasPointsFor(voucher))) open();
  };
  // The mode goes first, because isDone can only be true for "Collect".
  const labelKey = mode === "PointVoucher" ? "exchange" : isDone ? "vc_is_saved" : "save";
  return (
    <VoucherCard
      voucher={voucher}
      onOpen={open}
      button={text(labelKey)}
      onPress={isDone || !isEnabled ? undefined : have}
    >
      <PointPrice points={mode === "PointVoucher" ? voucher.quillPoint : 0} />
    </VoucherCard>
  );
});
