import type { JsonReader } from "~/core/JsonReader";
import { readUserInfo } from "~/model/account/UserInfo";

/** What an accepted code of the shop's login brings. */
export type ShopCodeAnswer = ReturnType<typeof readShopCodeAnswer>;
export const readShopCodeAnswer = (json: JsonReader) => {
  const data = json.object("data", undefined);
  return {
    success: json.bool("success"),
    /** The customer, with the token that signs it in. */
    data: data && readUserInfo(data),
    /** 2 when the code has removed the account. */
    accountRemoved: json.int("account_removed", undefined),
  };
};

/** The back end's words for a refusal, with the keys of ours. */
export const codeRefusals: Record<string, string | undefined> = {
  please_try_again: "lx_have_error",
  "please try again": "lx_have_error",
  wrong_otp: "lx_wrongOTP",
  otp_expired: "lx_OTP_expired",
  // It is spelled so too.
  otp_exprired: "lx_OTP_expired",
};
