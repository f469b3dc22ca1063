import type { BaseResponseMessage } from "~/core/LoyaltyBaseResponse";
import { settings } from "~/core/settings";
import type {
  AuthenticationStatus,
  LoginResponse,
  Refusal,
  SignInToken,
} from "~/model/sign-in/signInAnswers";
import { refusalOf, SignInRequests, showRefusal } from "./SignInRequests";

interface TokenOptions {
  /** The first sign-in after a registration. */
  isFirstSignIn?: boolean;
  /** The account was opened at the till. */
  posAccount?: boolean;
}

/** Refusals that leave the member where it is, rather than sending it to the registration. */
const LOCKED = 992;
const INVALID = 901;

/** The requests by which a member signs in. */
export class SignInRepository extends SignInRequests {
  /** Whether there is an account with this number. Where there is none, a code for the registration is sent. */
  async phoneVerification(
    phone: string,
  ): Promise<{ status: AuthenticationStatus; otpRefText?: string } | undefined> {
    const body = { phone, storeID: this.storeIDOrDefault };
    const message = await this.ask("registration/phone-verification", body, ["phone"]);
    if (!message) return undefined;
    if (message.data?.value("accountIsExist") === undefined) {
      showRefusal(message, "");
      return undefined;
    }
    return this.read(message.data, data => {
      if (data.value("accountOver365") === true) return { status: "accountOver365" };
      if (data.value("accountIsExist") === true) return { status: "accountIsExist" };
      return { status: "normal", otpRefText: data.text("otpRefText", undefined) };
    });
  }

  /** How the account with this number signs in. A refusal is shown here. */
  async loginWithPhone(phone: string): Promise<LoginResponse | undefined> {
    const message = await this.ask("auth/login-checker", { phone, email: null }, ["phone"]);
    if (message?.succeeded === false) showRefusal(message, "");
    return message && this.loginResponse(message, [LOCKED, INVALID]);
  }

  /** How the account with this e-mail address signs in. Whether to register is the page's to ask. */
  async loginWithEmail(email: string): Promise<LoginResponse | undefined> {
    const message = await this.ask("auth/login-checker", { phone: null, email }, ["email"]);
    const login = message && this.loginResponse(message, [INVALID]);
    if (message && login?.status === "error") showRefusal(message, "");
    return login;
  }

  /** Signs in with a PIN, or with a one-time code where the account has no PIN yet. */
  async getToken(
    username: string,
    pin: string,
    { isFirstSignIn, posAccount }: TokenOptions = {},
  ): Promise<SignInToken | Refusal | undefined> {
    const body = {
      username,
      password: pin,
      grant_type: "password",
      client_id: "internal-client",
      client_secret: settings.clientSecret,
      ...(posAccount && { isPosAccount: true }),
      ...(isFirstSignIn && { isFirstSignIn: true }),
    };
    const message = await this.ask("auth/token", body, ["password"]);
    const json = message?.json;
    if (!message || !json?.value("access_token")) return message && refusalOf(message);
    return this.read(json, json => ({
      access_token: json.text("access_token"),
      user_profile: json.value("user_profile"),
      ref: json.object("user_profile", undefined)?.value("ref"),
    }));
  }

  private loginResponse(message: BaseResponseMessage, errors: number[]): LoginResponse | undefined {
    if (message.succeeded === false) {
      const isError = errors.includes(message.error.code ?? 0);
      return { status: isError ? "error" : "notRegistered" };
    }
    return this.read(message.data, data => ({
      status: "success",
      loginWithPin: data.bool("loginWithPin"),
      username: data.text("username"),
      otpSent: data.bool("otpSent"),
      otpRefText: data.text("otpRefText", undefined),
    }));
  }
}
