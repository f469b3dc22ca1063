/*
 * Draws a voucher as a card with two sibling buttons, one that opens its details and one that
 * saves or applies it. Whether it is saved is read from SavedVouchers at each render, and this one
 * flag picks the icon, the words and the action. Both presses are logged before anything else
 * happens, with the place that the parent passes in.
 */
import { Bookmark, Check } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { dayOf } from "~/locale/formatTime";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { toTrackingJson } from "~/model/voucher/voucherFacts";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { navigator } from "~/ui/navigator/Navigator";
import { useInCart } from "../cart/applyVouchers";
import { askForMember, saveShopVoucher } from "../save/saveVoucher";
import styles from "./SmallVoucherItem.module.css";

interface Props {
  voucher: VoucherItem;
  /**
   * Goes into the analytics events unchanged, to tell on which screen the card was pressed; it has
   * no effect on what is shown.
   */
  place: string;
}

/** A voucher of the shop as a small card. Its button saves it, and puts it into the cart once it is saved. */
export const SmallVoucherItem = observer(function SmallVoucherItem({ voucher, place }: Props) {
  const { id, name, vouchersType, discount, percent, titleSort, thumbnail, endDate } = voucher;
  const isSaved = read(SavedVouchers).has(voucher);
  const open = () => {
    appAnalytics.logVoucherV2("1003_012", "View voucher detail");
    appAnalytics.logNewEventSystem("011", "voucher_detail", place, { id, name });
    appAnalytics.logLoyaltyNewEventSystem("031.002", "click_view_detail_voucher", toTrackingJson(voucher));
    // The voucher itself is handed to the details page, not just its id.
    void navigator.push("/loyalty_voucher_detail", { voucher, fromCollect: true });
  };
  const have = async () => {
    // Logged ahead of the question for a member, so a guest's press counts too. The same event is
    // sent when the voucher is already saved and the press puts it into the cart.
    appAnalytics.logVoucherV2("1003_013", "Save vouchers");
    appAnalytics.logNewEventSystem("010", "save_voucher", place, { id, name });
    if (askForMember()) return;
    // The first press saves and the next one applies: saving alone doesn't touch the cart here.
    if (isSaved) await useInCart(voucher);
    else await saveShopVoucher(voucher, VoucherRepository.saveVoucher);
  };
  // A discount of 0.15 with a percent of 15 shows "15%", and one of 30000 shows an amount. PMH
  // vouchers skip the percentage.
  const value = vouchersType !== "PMH" && discount < 1 ? `${percent}%` : dong(discount);
  // An empty result leaves out the whole line, label included.
  const lastDay = dayOf(endDate);
  const Icon = isSaved ? Check : Bookmark;
  return (
    <article className={styles.card}>
      <button type="button" className={styles.open} aria-label={titleSort} onClick={open} />
      <b className={styles.value}>{value}</b>
      <div className={styles.words}>
        <CustomNetworkImage image={thumbnail} width={56} height={56} />
        <h3>{titleSort}</h3>
        {lastDay && <small>{`${text("vc_expired_time")}: ${lastDay}`}</small>}
      </div>
      <button type="button" className={styles.save} onClick={have}>
        <Icon size={16} /> {text(isSaved ? "vc_is_saved" : "vc_save_1")}
      </button>
    </article>
  );
});
