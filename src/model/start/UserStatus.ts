import type { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { hashString } from "~/core/utility";

/** The device's registration with the back end. Every request carries it, signed. */
export class UserStatus {
  readonly APIVer?: number;
  readonly message?: string;
  readonly status?: string;
  readonly apiversion?: string;
  readonly token?: string;
  readonly apiclientid?: number;

  constructor(json: JsonReader) {
    this.APIVer = json.int("APIVer", undefined);
    this.message = presentText(json, "message");
    this.status = presentText(json, "status");
    this.apiversion = presentText(json, "apiversion");
    this.token = presentText(json, "token");
    this.apiclientid = json.int("apiclientid", undefined);
  }

  get sign(): string {
    return hashString(`${this.token}${this.apiclientid}${settings.signingSalt}`);
  }

  withToken(token: string): UserStatus {
    return Object.assign(Object.create(UserStatus.prototype), this, { token });
  }

  /** What is stored. An absent text is written as "null", as stored registrations always had it. */
  toMap() {
    return {
      APIVer: this.APIVer,
      message: `${this.message ?? null}`,
      status: `${this.status ?? null}`,
      apiversion: `${this.apiversion ?? null}`,
      token: `${this.token ?? null}`,
      apiclientid: this.apiclientid,
    };
  }
}

function presentText(json: JsonReader, key: string): string | undefined {
  const text = json.text(key, undefined);
  return text === "null" ? undefined : text;
}
