/** What the back end says of a phone number. */
export type AuthenticationStatus =
  /** No account: a code for the registration has been sent. */
  | "normal"
  | "accountIsExist"
  /** There is an account, but it wasn't used for over a year and must be activated again. */
  | "accountOver365";

export type LoginStatus = "success" | "notRegistered" | "error";

/** How an account signs in. */
export interface LoginResponse {
  status: LoginStatus;
  /** With its PIN; otherwise with a one-time code. */
  loginWithPin?: boolean;
  otpSent?: boolean;
  username?: string;
  /** Names the code that was just sent. */
  otpRefText?: string;
}

/** Why the back end refused, in words for the member. */
export interface Refusal {
  isLocked: boolean;
  errorTitle: string;
  errorMsg: string;
}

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
