/*
 * Renders what one voucher gives and under which conditions, with the actions for it in the foot
 * below. There are two separate ways of use: a barcode for the till, shown once local state asks
 * for it, and one button that saves, applies or removes the voucher. That button keeps no state of
 * its own; at each render it works out its stage from the cart in ECMProvider and from
 * SavedVouchers, and the same values choose its label, its look and what a press does.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong, formatPrice } from "~/locale/format";
import { formatDateTime } from "~/locale/formatTime";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { isOver, isUsedUp } from "~/model/voucher/voucherFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import { ServerWords } from "~/ui/ServerWords";
import { Barcode } from "../Barcode";
import { takeOffCart, useInCart } from "../cart/applyVouchers";
import { askForMember, saveShopVoucher } from "../save/saveVoucher";
import { remainingTime } from "./remainingTime";
import styles from "./VoucherConditions.module.css";

interface Props {
  voucher: VoucherItem;
  /** Whether the till has taken its code since the page was opened. */
  isTaken: boolean;
}

/** What a voucher of the shop gives, and the buttons that use it. */
export const VoucherConditions = observer(function VoucherConditions({ voucher, isTaken }: Props) {
  const [hasCode, setCode] = useState(false);
  const { vouchersType, cap, limit, titleSort, total, startDate, endDate, conditionVoucher } = voucher;
  const { vllCode, statusVllCode, error } = voucher;
  // All of these must hold before the code is offered. Both code blocks in the foot depend on this
  // flag, so when isTaken turns true an already opened barcode goes as well, although hasCode
  // stays true.
  const isForTill =
    vouchersType === "PMH" && vllCode !== "" && statusVllCode === 0 && error === 0 && !isTaken;
  return (
    <>
      <ScrollView>
        <div className={styles.banner}>
          <div className={styles.value}>
            {text("vc_discount")}
            <b>{shownValue(voucher)}</b>
            {cap !== undefined && <small>{`${text("max_cap_value")} ${dong(cap)}`}</small>}
          </div>
          <div className={styles.words}>
            <h2>{titleSort}</h2>
            <p>
              {text("vc_max_use_times")} <b>{formatPrice(limit)}</b>
            </p>
            <p className={styles.left}>{remainingTime(endDate)}</p>
          </div>
        </div>
        <div className={styles.content}>
          <p className={styles.total}>{textFormat("vc_order_from", [dong(total)])}</p>
          <h3>{text("vc_available")}</h3>
          <p>
            {[startDate, endDate]
              .filter(date => Date.parse(date))
              .map(formatDateTime)
              .join(" - ")}
          </p>
          <ServerWords>{conditionVoucher}</ServerWords>
        </div>
      </ScrollView>
      <PageFoot>
        {isForTill && hasCode && (
          <div className={styles.code}>
            <Barcode code={vllCode} format="Code128" />
            {vllCode}
          </div>
        )}
        {isForTill && !hasCode && (
          <PrimaryButton isPale onPress={() => setCode(true)}>
            {text("use_offline_pmh_button")}
          </PrimaryButton>
        )}
        <UseButton voucher={voucher} />
      </PageFoot>
    </>
  );
});

function shownValue({ vouchersType, discount, percent }: VoucherItem): string {
  // Below 1 the discount is a share, and percent holds the number to show: 0.1 with a percent of
  // 10 gives "10%", while 20000 is shown as an amount. A PMH voucher is shown as an amount
  // whatever its discount.
  return vouchersType !== "PMH" && discount < 1 ? `${percent}%` : dong(discount);
}

/** Saves the voucher, then puts it into the cart, then takes it out again. */
const UseButton = observer(function UseButton({ voucher }: { voucher: VoucherItem }) {
  const close = useClose();
  const { vouchers } = read(ECMProvider);
  // The id has to match together with the type. The entry found in the cart, not the voucher from
  // the props, is what takeOffCart is given.
  const applied = vouchers.find(
    ({ id, vouchersType }) => id === voucher.id && vouchersType === voucher.vouchersType,
  );
  const isSaved = read(SavedVouchers).has(voucher);
  // A blocked voucher only turns the button pale. It can still be pressed, since the press is what
  // tells the reason.
  const isBlocked = isUsedUp(voucher) || voucher.statusVllCode === 1;
  // The end date matters here only before saving. A voucher in the cart can still be taken off
  // after its end, and a saved one still goes to useInCart.
  const isTooLate = !applied && !isSaved && isOver(voucher);
  const use = async () => {
    // A true answer ends the press, so nothing below runs for someone who still has to sign in.
    if (askForMember()) return;
    if (isBlocked) {
      const key = voucher.vouchersType === "PMH" ? "unexpected_error_max_pmh" : "vc_max_voucher_error";
      AppSnackBar.showFlushbar(text(key));
    } else if (applied) {
      // The page closes only once the removal has resolved; if it throws, the page stays open.
      await takeOffCart(applied);
      close();
    } else if (isSaved) await useInCart(voucher);
    else if (isTooLate) AppSnackBar.showFlushbar(text("vc_expired"));
    else await saveShopVoucher(voucher, VoucherRepository.saveVoucher);
  };
  // Being in the cart is tested before being saved, in the same order as in the press handler, so
  // a saved voucher that is also applied offers its removal.
  const labelKey = applied ? "vc_use_later" : isSaved ? "vc_use_now" : "vc_save_1";
  return (
    <PrimaryButton isPale={isBlocked || isTooLate} onPress={use}>
      {text(labelKey)}
    </PrimaryButton>
  );
});
