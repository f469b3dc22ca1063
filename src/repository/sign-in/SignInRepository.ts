import type { Answer } from "~/core/Answer";
import { JsonError, type JsonReader } from "~/core/JsonReader";
import { loyaltyApi } from "~/core/loyaltyApi";
import { settings } from "~/core/settings";
import {
  type AuthenticationStatus,
  type LoginResponse,
  readLoginResponse,
  type SignInToken,
} from "~/model/sign-in/signInAnswers";
import { storeOrDefault } from "./storeOrDefault";

interface TokenOptions {
  /** The first sign-in after a registration. */
  isFirstSignIn?: boolean;
  /** The account was opened at the till. */
  posAccount?: boolean;
}

/** The requests by which a member signs in. */
export const SignInRepository = {
  /** Whether there is an account with this number. Where there is none, a code for the registration is sent. */
  phoneVerification(phone: string): Promise<Answer<PhoneCheck>> {
    const body = { phone, storeID: storeOrDefault() };
    return loyaltyApi.post("registration/phone-verification", body, readPhoneCheck, {
      secret: ["phone"],
      isAnswer: data => data.value("accountIsExist") === true && data.value("isLocked") !== true,
    });
  },

  /** How the account with this number signs in. */
  loginWithPhone(phone: string): Promise<Answer<LoginResponse>> {
    const body = { phone, email: null };
    return loyaltyApi.post("auth/login-checker", body, readLoginResponse, { secret: ["phone"] });
  },

  /** How the account with this e-mail address signs in. */
  loginWithEmail(email: string): Promise<Answer<LoginResponse>> {
    const body = { phone: null, email };
    return loyaltyApi.post("auth/login-checker", body, readLoginResponse, { secret: ["email"] });
  },

  /** Whether the back end says that the account with this number is gone. */
  async isAccountGone(phone: string): Promise<boolean> {
    const answer = await SignInRepository.loginWithPhone(phone);
    return "refusal" in answer && !answer.refusal.isLocked;
  },

  /** Signs in with a PIN, or with a one-time code where the account has no PIN yet. */
  getToken(username: string, pin: string, options: TokenOptions = {}): Promise<Answer<SignInToken>> {
    const body = {
      username,
      password: pin,
      grant_type: "password",
      client_id: "internal-client",
      client_secret: settings.clientSecret,
      isPosAccount: options.posAccount || undefined,
      isFirstSignIn: options.isFirstSignIn || undefined,
    };
    return loyaltyApi.post("auth/token", body, (_, { json }) => readToken(json), { secret: ["password"] });
  },
};

interface PhoneCheck {
  status: AuthenticationStatus;
  /** Names the code that was just sent. */
  otpRefText?: string;
}

function readPhoneCheck(data: JsonReader): PhoneCheck {
  if (data.value("accountIsExist") === undefined)
    throw new JsonError("the answer says nothing of an account");
  if (data.value("accountOver365") === true) return { status: "accountOver365" };
  if (data.value("accountIsExist") === true) return { status: "accountIsExist" };
  return { status: "normal", otpRefText: data.text("otpRefText", undefined) };
}

/** The token stands beside the data. */
function readToken(message: JsonReader | undefined): SignInToken {
  if (!message) throw new JsonError("no message");
  return {
    access_token: message.text("access_token"),
    user_profile: message.value("user_profile"),
    ref: message.object("user_profile", undefined)?.value("ref"),
  };
}
