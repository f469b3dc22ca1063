/*
 * Turns the two texts of a push message into numbers, has the back end give the voucher to the
 * member, and then opens it from the member's own vouchers.
 */
import { wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { wholeNumber } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { givenOrNot } from "~/provider/voucher/givenOrNot";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { openSignIn } from "~/ui/openSignIn";
import { linkToVoucherDetail } from "./linkToVoucherDetail";

/** Gives the customer the voucher that a push message told of, and opens it. */
export async function mapVoucher(voucherId: string, type: string): Promise<void> {
  const [id, kind] = [voucherId, type].map(wholeNumber);
  if (id === undefined || kind === undefined) throw new TypeError("the voucher or its kind is no number");
  // After signing in, everything starts over with the same texts.
  if (GlobalConfig.isGuest) return openSignIn(() => mapVoucher(voucherId, type));
  const answer = await behindLoading(() => givenOrNot(VoucherRepository.mappingVoucher(kind, id), { id }));
  // Without data in the answer the member gets its words, and neither the points are reloaded nor
  // a voucher opened.
  if (!("data" in answer)) return AppSnackBar.showFlushbar(text(wordsOf(answer)));
  // It may be one more.
  void read(GetPointProvider).pointResponse.load();
  // Looks among the member's own vouchers, where one that was just given is expected.
  await linkToVoucherDetail(voucherId, { myVoucher: true });
}
