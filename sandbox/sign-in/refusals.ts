/*
 * Turns the reasons for which a sign-in, a registration or a recovery fails into answers in the
 * language of the call. Wrong PINs, answers and one-time codes become a Refusal that the route
 * passes to loyaltyFailure itself, while refuseSignIn builds and sends the answer for the reasons
 * with a fixed text. Each such answer carries data.isLocked, so the app finds the flag whatever
 * went wrong.
 */
import { type Answering, loyaltyFailure, type Refusal } from "../core/envelopes";
import { type SignedCall, say } from "../core/say";
import type { CodeCheck } from "./OneTimeCodes";
import type { Tries } from "./Tries";

/** By this code the app tells a lock from an account that there isn't. */
const LOCKED = 992;
/**
 * Only a lock has a title of its own; a plain wrong try leaves the title empty.
 */
const lockedTitle = { vi: "Tài khoản tạm khóa", en: "Account locked" };

/**
 * The keys match the failing results of a code check, so a result picks its text directly. The
 * locked text serves PINs and answers as well.
 */
const codeTexts = {
  wrong: { vi: "Mã xác thực không đúng. Vui lòng nhập lại.", en: "Wrong code. Please try again." },
  expired: {
    vi: "Mã xác thực đã hết hạn. Vui lòng lấy mã mới.",
    en: "The code has expired. Please get a new one.",
  },
  locked: {
    vi: "Quý khách đã thử quá nhiều lần. Vui lòng thử lại sau <b>30 phút</b>.",
    en: "You have tried too many times. Please try again in <b>30 minutes</b>.",
  },
};

/** What a member reads after a wrong PIN or a wrong answer, and once there were too many. */
export function describeWrongTry(c: SignedCall, tries: Tries, what: "PIN" | "answer"): Refusal {
  // Read after the caller has counted the try, so the very try that uses up the last chance is
  // already reported as a lock.
  const isLocked = tries.isLocked;
  // The number is what is left after this try: with five tries allowed, the first wrong PIN says
  // 4.
  const wrong =
    what === "PIN"
      ? {
          vi: `Mã PIN không đúng. Quý khách còn ${tries.left} lần thử.`,
          en: `Wrong PIN. Tries left: ${tries.left}.`,
        }
      : {
          vi: `Câu trả lời không đúng. Quý khách còn ${tries.left} lần thử.`,
          en: `Wrong answer. Tries left: ${tries.left}.`,
        };
  return {
    code: isLocked ? LOCKED : 1001,
    title: isLocked ? say(c, lockedTitle) : "",
    message: say(c, isLocked ? codeTexts.locked : wrong),
    data: { isLocked },
  };
}

/**
 * Excluding "right" from the type makes the caller deal with success first, and leaves only
 * results that have a text.
 */
export function describeWrongCode(c: SignedCall, check: Exclude<CodeCheck, "right">): Refusal {
  const isLocked = check === "locked";
  return {
    code: isLocked ? LOCKED : 1003,
    title: isLocked ? say(c, lockedTitle) : "",
    message: say(c, codeTexts[check]),
    data: { isLocked },
  };
}

/**
 * The keys are the reasons that refuseSignIn and sayRefusal accept; a new reason needs only an
 * entry here, and a number below if the app must recognise it.
 */
const texts = {
  unknownAccount: { vi: "Không tìm thấy tài khoản.", en: "We could not find this account." },
  removedAccount: {
    vi: "Tài khoản của số điện thoại này đã được xóa.",
    en: "The account of this phone number was removed.",
  },
  invalidPhone: { vi: "Số điện thoại không hợp lệ.", en: "This phone number is not valid." },
  notDormant: {
    vi: "Tài khoản đang hoạt động, không cần kích hoạt lại.",
    en: "This account is active and needs no re-activation.",
  },
  weakPin: {
    vi: "Mã PIN phải có 6 chữ số, không trùng nhau và không liên tiếp.",
    en: "The PIN must have 6 digits that are neither all the same nor in a row.",
  },
  termsNotAccepted: {
    vi: "Vui lòng đồng ý với điều khoản sử dụng.",
    en: "Please accept the terms of use.",
  },
  codeMissing: {
    vi: "Vui lòng xác thực số điện thoại trước.",
    en: "Please verify your phone number first.",
  },
  alreadyRegistered: {
    vi: "Số điện thoại này đã được đăng ký. Vui lòng đăng nhập bằng mã PIN.",
    en: "This phone number is registered already. Please sign in with your PIN.",
  },
  phoneTaken: {
    vi: "Số điện thoại này đã được dùng cho một tài khoản khác.",
    en: "Another account uses this phone number.",
  },
  emailTaken: {
    vi: "Email này đã được dùng cho một tài khoản khác.",
    en: "Another account uses this email address.",
  },
  invalidEmail: { vi: "Email không hợp lệ.", en: "This email address is not valid." },
  resetExpired: {
    vi: "Yêu cầu đặt lại mã PIN đã hết hạn.",
    en: "The request to reset your PIN has expired.",
  },
  noEmail: {
    vi: "Tài khoản chưa có địa chỉ email.",
    en: "This account has no email address.",
  },
};

/** The codes by which the app tells refusals of the sign-in check apart; the others only have a text. */
const codes: Partial<Record<keyof typeof texts, number>> = { removedAccount: 901, unknownAccount: 1004 };

/**
 * Gives the bare text, for routes that answer in another envelope than the loyalty one.
 */
export const sayRefusal = (c: SignedCall, reason: keyof typeof texts) => say(c, texts[reason]);

/**
 * A reason without a number of its own gets 1000: weakPin answers 1000, removedAccount 901.
 */
export function refuseSignIn(c: Answering & SignedCall, reason: keyof typeof texts) {
  const title = say(c, { vi: "Thông báo", en: "Notice" });
  return loyaltyFailure(c, {
    code: codes[reason] ?? 1000,
    title,
    message: sayRefusal(c, reason),
    data: { isLocked: false },
  });
}
