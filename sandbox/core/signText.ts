import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import type { SandboxKeys } from "./SandboxState";

/** The signature by which the app and the loyalty back end prove a body to each other. */
export function signText(text: string, { appKey }: SandboxKeys): string {
  return bytesToHex(hmac(sha256, utf8ToBytes(appKey), utf8ToBytes(text)));
}
