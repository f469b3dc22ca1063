import { wordsOf } from "~/core/Answer";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { codeRefusals } from "~/model/sign-in/ShopCodeAnswer";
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
  if (!("data" in answer)) return wordsOf(answer, codeRefusals);
  if (answer.data === "removed") return "acc_phone_was_delete_not_valid";
  controller.codeSent();
  void savedPhone.save(phone);
  return undefined;
}
