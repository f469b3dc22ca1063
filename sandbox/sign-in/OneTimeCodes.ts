import type { Language } from "../core/Devices";
import type { Messages } from "../core/Messages";
import { type SignedCall, say } from "../core/say";
import { Tries } from "./Tries";

const CODES = 6;

interface Letter {
  minutes: number;
  write(code: string, reference: string): Record<Language, string>;
}

/** Proves that a phone number is the shopper's. */
const oneTimeCode: Letter = {
  minutes: 2,
  write: (code, reference) => ({
    vi: `My Zu!: ${code} là mã OTP của Quý khách (Ref: ${reference}), có hiệu lực trong 2 phút. Không chia sẻ mã này với bất kỳ ai.`,
    en: `My Zu!: ${code} is your OTP (Ref: ${reference}). It is valid for 2 minutes. Do not share it with anyone.`,
  }),
};

/** Signs a member in who forgot the PIN, and then is the new one. */
export const newPin: Letter = {
  minutes: 15,
  write: code => ({
    vi: `Mã PIN tạm thời của Quý khách là ${code}. Trong vòng 15 phút, hãy đăng nhập ứng dụng My Zu! bằng mã này, rồi đổi mã PIN trong mục Tài khoản. Nếu Quý khách không yêu cầu, hãy bỏ qua email này: mã PIN cũ vẫn dùng được.`,
    en: `Your temporary PIN is ${code}. Sign in to the My Zu! app with it within 15 minutes, then change your PIN under Account. If you did not ask for this, ignore this email: your old PIN still works.`,
  }),
};

interface Recipient {
  code?: string;
  validUntil: number;
  /** Codes since the last right one. */
  sent: number;
  tries: Tries;
}

export type CodeCheck = "right" | "wrong" | "expired" | "locked";

/** The codes that shoppers get by SMS or e-mail. Too many of them, or too many wrong ones, lock the recipient. */
export class OneTimeCodes {
  private readonly recipients = new Map<string, Recipient>();

  constructor(private readonly messages: Messages) {}

  /** Sends a code, which ends the one before. Gives the reference that stands beside it, or nothing when locked. */
  send(c: SignedCall, to: string, letter = oneTimeCode): string | undefined {
    const { sent, tries } = this.recipients.get(to) ?? { sent: 0, tries: new Tries() };
    if (sent === CODES) tries.lock();
    if (tries.isLocked) {
      this.recipients.set(to, { validUntil: 0, sent: 0, tries });
      return undefined;
    }
    const [number, letters] = crypto.getRandomValues(new Uint32Array(2));
    const code = `${number % 1_000_000}`.padStart(6, "0");
    const reference = letters.toString(36).toUpperCase().padStart(4, "0").slice(-4);
    this.recipients.set(to, {
      code,
      validUntil: Date.now() + letter.minutes * 60_000,
      sent: sent + 1,
      tries,
    });
    this.messages.send({ to, text: say(c, letter.write(code, reference)), code });
    return reference;
  }

  /** A right code works once. */
  check(to: string, code: string): CodeCheck {
    const recipient = this.recipients.get(to);
    if (recipient?.tries.isLocked) return "locked";
    if (!recipient?.code || Date.now() > recipient.validUntil) return "expired";
    if (recipient.code !== code) {
      recipient.tries.addWrong();
      return recipient.tries.isLocked ? "locked" : "wrong";
    }
    this.recipients.delete(to);
    return "right";
  }
}
