import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { textToBytes } from "./bytes";
import { settings } from "./settings";

/** The signature of a loyalty body. It depends on the order of the keys. */
export function hashBody(body: object): string {
  return signText(JSON.stringify(body));
}

export function signText(text: string): string {
  return bytesToHex(hmac(sha256, textToBytes(settings.appKey), textToBytes(text)));
}
