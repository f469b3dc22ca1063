/*
 * Gives free vouchers to the member by one of two routes, chosen by campaignId. With 0 the voucher
 * is the shop's and is saved by a request that the caller picks; otherwise it is an exchange for
 * zero points, which must wait until an earlier lost exchange is settled. Both routes end by
 * adding the voucher to SavedVouchers, which the lists read, and result in true only if this call
 * saved it.
 */
import { wordsOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { isUsedUp, toBrandTrackingJson, toTrackingJson } from "~/model/voucher/voucherFacts";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { exchangePoints } from "~/provider/voucher/exchangePoints";
import { givenOrNot } from "~/provider/voucher/givenOrNot";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { type Given, type ToSave, VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { successToast } from "~/ui/message/toasts";
import { settleExchange } from "../exchange/settleExchange";

/** Has a voucher that costs nothing given to the member: by the programme, or by the shop. */
export async function saveFreeVoucher(voucher: VoucherLoyalty): Promise<boolean> {
  if (askForMember()) return false;
  appAnalytics.logLoyaltyNewEventSystem("031.003", "click_collect_voucher", toBrandTrackingJson(voucher));
  if (voucher.campaignId === 0) {
    // The shop's route needs a card number; without one no request is sent.
    if (GlobalConfig.userInfoLoyalty?.cardNumber)
      return saveShopVoucher(voucher, VoucherRepository.saveZuVoucher);
    AppSnackBar.showFlushbar(text("vc_no_card_number"));
    return false;
  }
  // Stops if the earlier exchange turns out to have been done, or if nobody can tell yet. Going on
  // could give the member a second voucher.
  if (!(await settleExchange())) return false;
  const { campaignId, name: campaignName } = voucher;
  const saved = dataOrTell(await exchangePoints({ campaignId, campaignName, point: 0 }));
  // Only undefined means failure, which dataOrTell has dealt with by then.
  if (saved === undefined) return false;
  read(SavedVouchers).add(voucher);
  successToast(text("vc_success_save"));
  return true;
}

/** Saves a voucher of the shop to the account of whoever a request is for. Whatever comes of it is told. */
export async function saveShopVoucher(
  voucher: VoucherLoyalty,
  request: (wanted: ToSave) => Promise<Given>,
): Promise<boolean> {
  const saved = read(SavedVouchers);
  const { vouchersType: type, id: voucherId } = voucher;
  // Checked before anything is sent, and told in words that depend on the type.
  if (isUsedUp(voucher)) {
    AppSnackBar.showFlushbar(text(type === "PMH" ? "unexpected_error_max_pmh" : "vc_max_voucher_error"));
    return false;
  }
  // Already saved, so there is nothing to send or tell; false means here that nothing new was
  // saved.
  if (saved.has(voucher)) return false;
  const answer = await behindLoading(() => givenOrNot(request({ voucherId, type }), voucher));
  if (!("data" in answer)) {
    const words = wordsOf(answer);
    // Some answers may come without words, and then no message is shown.
    if (words) AppSnackBar.showFlushbar(text(words));
    return false;
  }
  // The count in the balance rises only for a voucher that is new to the member. One that they had
  // already is still marked as saved below.
  if (answer.data.isNew) read(GetPointProvider).increaseVoucher();
  saved.add(voucher);
  successToast(text("vc_success_save"));
  // Compares the function itself, so a caller has to pass VoucherRepository.saveVoucher directly;
  // wrapped in an arrow function it would be reported as the other kind.
  if (request === VoucherRepository.saveVoucher) appAnalytics.logUsingVoucher("save");
  else appAnalytics.logLoyaltyNewEventSystem("032.001", "collect_voucher_success", toTrackingJson(voucher));
  return true;
}

/** Vouchers are for members: a guest is asked to sign in. True for those. */
export function askForMember(): boolean {
  // Doesn't wait for the sign-in. Callers stop on true, and the member has to tap again afterwards
  // unless the dialog resumes it.
  if (GlobalConfig.isLogin) return false;
  void appRequestLogin(text("vc_request_login"));
  return true;
}
