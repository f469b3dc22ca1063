import { Tries } from "./Tries";

const VALID_SECONDS = 120;
const RESENDS = 5;

interface SentCode {
  code: string;
  reference: string;
  sentAt: number;
  resends: number;
  tries: Tries;
}

export type CodeCheck = "right" | "wrong" | "expired" | "locked";

/** The codes that a shopper gets by SMS or e-mail. `GET /sandbox/codes` shows them. */
export class OneTimeCodes {
  private readonly sent = new Map<string, SentCode>();

  /** Sends a code to a phone number or an e-mail address, and returns the reference shown beside it. */
  send(recipient: string): string {
    return this.store(recipient, 0);
  }

  /** Sends another code in place of an earlier one, or nothing when none is due or too many were asked for. */
  resend(recipient: string): string | undefined {
    const earlier = this.sent.get(recipient);
    if (!earlier || earlier.resends >= RESENDS || earlier.tries.isLocked) return undefined;
    return this.store(recipient, earlier.resends + 1);
  }

  /** A right code works once. */
  check(recipient: string, code: string): CodeCheck {
    const entry = this.sent.get(recipient);
    if (!entry) return "expired";
    if (entry.tries.isLocked) return "locked";
    if (Date.now() > entry.sentAt + VALID_SECONDS * 1000) return "expired";
    if (entry.code !== code) {
      entry.tries.addWrong();
      return entry.tries.isLocked ? "locked" : "wrong";
    }
    this.sent.delete(recipient);
    return "right";
  }

  all(): Record<string, string> {
    return Object.fromEntries([...this.sent].map(([recipient, { code }]) => [recipient, code]));
  }

  private store(recipient: string, resends: number): string {
    const [number, letters] = crypto.getRandomValues(new Uint32Array(2));
    const code = `${number % 1_000_000}`.padStart(6, "0");
    const reference = letters.toString(36).toUpperCase().padStart(4, "0").slice(-4);
    const tries = this.sent.get(recipient)?.tries ?? new Tries();
    this.sent.set(recipient, { code, reference, sentAt: Date.now(), resends, tries });
    return reference;
  }
}
