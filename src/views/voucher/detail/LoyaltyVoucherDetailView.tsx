/*
 * Draws the page of one voucher and decides what its button does. Whether it is of the programme,
 * saved already and meant for shops picks the label in labelKeyOf and, in the same order, the
 * action in act, so the two have to be changed together. One of the programme goes to
 * exchangeVoucher, a saved one is opened with its code or leads to the cart, and the rest are
 * saved through saveShopVoucher.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import {
  isForShops,
  isOfProgramme,
  isUsedUp,
  toBrandTrackingJson,
  toTrackingJson,
} from "~/model/voucher/voucherFacts";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { ProfileUpdateDialog } from "~/ui/dialog/ProfileUpdateDialog";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "~/views/cart/openCart";
import { exchangeVoucher } from "../exchange/exchangeVoucher";
import { tellSuccess } from "../exchange/tellExchange";
import { LoyaltyVoucherProductSlide } from "../product/LoyaltyVoucherProductSlide";
import { askForMember, saveShopVoucher } from "../save/saveVoucher";
import { expiryLine } from "../voucherTexts";
import styles from "./LoyaltyVoucherDetailView.module.css";
import { PointPrice } from "./PointPrice";
import { VoucherPage } from "./VoucherPage";

interface Props {
  voucher: VoucherLoyalty;
  /** Whether it was opened from what costs nothing. */
  fromCollect: boolean;
}

/** A voucher that the member can save, exchange for points or, once it is saved, use. */
export const LoyaltyVoucherDetailView = observer(function LoyaltyVoucherDetailView(props: Props) {
  const { voucher, fromCollect } = props;
  const { quillPoint, vouchersType, total } = voucher;
  // Logged again when another voucher object is passed, not on each redraw.
  useEffect(() => {
    appAnalytics.logLoyaltyNewEventSystem("032.000", "load_page_voucher_detail", toTrackingJson(voucher));
  }, [voucher]);
  const isSaved = read(SavedVouchers).has(voucher);
  const isMember = GlobalConfig.isLogin;
  // Points are for members whose profile is complete. A guest is asked to sign in first.
  const canHave = quillPoint === 0 || !isMember || GlobalConfig.userInfoLoyalty?.isVerified === true;
  // At 0 points the price is left out altogether, rather than drawn as PointPrice would with its
  // word for collecting. The product slide is for two types of voucher only.
  return (
    <VoucherPage
      voucher={voucher}
      price={quillPoint > 0 && <PointPrice points={quillPoint} />}
      note={
        <>
          {!isOfProgramme(voucher) && (
            <p className={styles.condition}>{`${text("condition_pmh")} ${dong(total)}`}</p>
          )}
          {!canHave && !fromCollect && !isSaved && (
            <ProfileUpdateDialog point={false} beforeView="/loyalty_voucher_detail" beforeVoucher={voucher} />
          )}
        </>
      }
      period={expiryLine(voucher)}
      foot={
        <PrimaryButton disabled={!canHave} onPress={() => act(voucher)}>
          {text(labelKeyOf(voucher, isSaved))}
        </PrimaryButton>
      }
    >
      {(vouchersType === "Voucher" || vouchersType === "PMH") && (
        <LoyaltyVoucherProductSlide voucher={voucher} />
      )}
    </VoucherPage>
  );
});

function labelKeyOf(voucher: VoucherLoyalty, isSaved: boolean): string {
  // Being saved makes no difference here, as these can be had again: 500 points give exchange, 0
  // points give save.
  if (isOfProgramme(voucher)) return voucher.quillPoint > 0 ? "exchange" : "save";
  if (!isSaved) return "save";
  return isForShops(voucher) ? "open_qr" : "apply_to_cart";
}

/** Gives the member the voucher. What they have already is used; one of the programme can be had again. */
async function act(voucher: VoucherLoyalty): Promise<void> {
  // The button is open to guests, since canHave is true for them; this is where they are stopped,
  // before anything is saved or exchanged.
  if (askForMember()) return;
  if (isOfProgramme(voucher)) return exchangeVoucher(voucher);
  // Looked up again at the press, as it may have been saved since the page was drawn.
  if (read(SavedVouchers).has(voucher)) {
    if (isForShops(voucher)) void navigator.push("/loyalty_voucher_info", { voucher, showqr: true });
    else openCart();
    return;
  }
  appAnalytics.logLoyaltyNewEventSystem("031.003", "click_collect_voucher", toBrandTrackingJson(voucher));
  // The request is handed over as a function, so saveShopVoucher decides whether and when it is
  // sent. A false answer brings the error dialog, except for a used-up voucher.
  if (await saveShopVoucher(voucher, VoucherRepository.saveZuVoucher))
    await tellSuccess(text("vc_success_save"), voucher);
  // Why one that is used up can't be saved says enough.
  else if (!isUsedUp(voucher)) errorDialog({ message: text("mc_voucher_get_failed") });
}
