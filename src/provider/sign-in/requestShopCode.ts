import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { type OTPRequest, otpRefusals } from "~/model/sign-in/OTPReturn";
import { connection } from "~/platform/network";
import { LumoRepository } from "~/repository/sign-in/LumoRepository";
import { savedPhone } from "~/repository/sign-in/savedPhone";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { RegisterPhoneController } from "./RegisterPhoneController";

/** Has the shop's login send a code. False when none was sent; the shopper has been told why. */
export async function requestShopCode(phone: string): Promise<boolean> {
  const refusal = await behindLoading(() => request(phone));
  if (refusal) AppSnackBar.showFlushbar(text(refusal));
  return !refusal;
}

/** Gives what to tell the shopper when no code was sent. */
async function request(phone: string): Promise<string | undefined> {
  if ((await connection()) === "none") return "lx_er_check_your_internet";
  const controller = read(RegisterPhoneController);
  controller.setPhone(phone);
  const answer = await LumoRepository.requestOTP(phone);
  if (answer.status !== "success") return refusalOf(answer);
  controller.codeSent();
  void savedPhone.save(phone);
  return undefined;
}

function refusalOf({ status, message }: OTPRequest): string {
  if (status === "account_removed") return "acc_phone_was_delete_not_valid";
  if (!message) return "lx_info_some_thing_went_wrong";
  return otpRefusals[message] ?? message;
}
