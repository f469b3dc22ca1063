import { cbc } from "@noble/ciphers/aes.js";
import { bytesToUtf8, utf8ToBytes } from "@noble/ciphers/utils.js";
import type { SandboxKeys } from "./SandboxState";

const VECTOR_LENGTH = 16;

/** The text of an encrypted field, whose last bytes are the initialisation vector. */
export function decrypt(field: unknown, keys?: SandboxKeys): string | undefined {
  if (typeof field !== "string" || !keys) return undefined;
  try {
    const bytes = Uint8Array.from(atob(field), character => character.charCodeAt(0));
    const vector = bytes.slice(-VECTOR_LENGTH);
    return bytesToUtf8(cbc(utf8ToBytes(keys.appKey), vector).decrypt(bytes.slice(0, -VECTOR_LENGTH)));
  } catch {
    return undefined;
  }
}
