import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import type { Member } from "../member/Member";

export type Language = "vi" | "en";

/** An installation of the app. */
export interface Device {
  clientId: number;
  language: Language;
  /** Which news the shopper wants, each "1" or "0". */
  notifications: Record<string, string>;
}

/** What a token stands for: a device, and the member who signed in on it. */
export interface Session {
  device: Device;
  member?: Member;
  /** Whether there was a member, whose sign-in has ended since. */
  isOver?: boolean;
}

interface Registration {
  apiclientid: string;
  token: string;
  sign: string;
}

/** The registered installations and the tokens that they were given. */
export class Devices {
  private nextClientId = 100_001;
  private readonly sessions = new Map<string, Session>();

  constructor(private readonly signingSalt: string) {}

  register(): { device: Device; token: string } {
    const device: Device = {
      clientId: this.nextClientId++,
      language: "vi",
      notifications: {
        notification: "1",
        SMSMkt: "1",
        emailMkt: "1",
        notiCoupon: "1",
        notiGame: "1",
        notiNews: "1",
      },
    };
    return { device, token: this.issueToken(device) };
  }

  /** A device keeps its older tokens, since requests that carry them may still be on their way. */
  issueToken(device: Device, member?: Member): string {
    const token = crypto.randomUUID().replaceAll("-", "");
    this.sessions.set(token, { device, member });
    return token;
  }

  /** Where a request comes from, or nothing when its registration or signature is wrong. */
  find({ apiclientid, token, sign }: Registration): Session | undefined {
    const session = this.sessions.get(token);
    if (!session || apiclientid !== `${session.device.clientId}`) return undefined;
    return sign === this.sign(token + apiclientid) ? session : undefined;
  }

  /** Ends the sign-ins of a member or, without one, of everybody. The devices stay registered. */
  signOut(member?: Member) {
    for (const session of this.sessions.values()) {
      if (!session.member || (member && session.member !== member)) continue;
      session.member = undefined;
      session.isOver = true;
    }
  }

  private sign(text: string): string {
    return bytesToHex(md5(utf8ToBytes(text + this.signingSalt)));
  }
}
