import type { JsonReader } from "~/core/JsonReader";
import { readUserInfo } from "~/model/account/UserInfo";

/** What comes of asking for a one-time code. A refusal may bring words of the back end. */
export interface OTPRequest {
  status: "success" | "account_removed" | "refused";
  message?: string;
}

/** The answer to a one-time code of the shop's login. */
export class OTPReturn {
  constructor(
    /** "success", or what is wrong. */
    readonly status: string,
    readonly message?: MessageOTP,
  ) {}

  /** The key of what the shopper is told when the code didn't do. */
  getErrorMessage(): string {
    return otpRefusals[this.status] ?? "lx_info_some_thing_went_wrong";
  }
}

/** The back end's code words for a refusal, with the keys of ours. */
export const otpRefusals: Record<string, string | undefined> = {
  please_try_again: "lx_have_error",
  "please try again": "lx_have_error",
  wrong_otp: "lx_wrongOTP",
  // This status is spelled so.
  otp_exprired: "lx_OTP_expired",
};

/** What an accepted code brings. */
export type MessageOTP = ReturnType<typeof readMessageOTP>;
export const readMessageOTP = (json: JsonReader) => {
  const data = json.object("data", undefined);
  return {
    success: json.bool("success"),
    /** The customer, with the token that signs it in. */
    data: data && readUserInfo(data),
    /** 2 when the code has removed the account. */
    accountRemoved: json.int("account_removed", undefined),
  };
};
