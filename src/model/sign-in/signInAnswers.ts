import type { JsonReader } from "~/core/JsonReader";

/** What the back end says of a phone number. */
export type AuthenticationStatus =
  /** No account: a code for the registration has been sent. */
  | "normal"
  | "accountIsExist"
  /** There is an account, but it wasn't used for over a year and must be activated again. */
  | "accountOver365";

/** How an account signs in. */
export type LoginResponse = ReturnType<typeof readLoginResponse>;
export const readLoginResponse = (json: JsonReader) => ({
  /** With its PIN; otherwise with a one-time code. */
  loginWithPin: json.bool("loginWithPin"),
  username: json.text("username"),
  otpSent: json.bool("otpSent"),
  /** Names the code that was just sent. */
  otpRefText: json.text("otpRefText", undefined),
});

export interface SignInToken {
  access_token: string;
  /** The member's profile as it came. */
  user_profile: unknown;
  ref?: unknown;
}

/** A confirmed PIN. The reference goes with the action that it protects. */
export interface PinCheck {
  verifyAt: unknown;
  ref: unknown;
}
