/*
 * Overwrites the front of 16 random bytes with the clock, then sets the version and variant bits.
 */
import { randomBytes } from "./bytes";

/** A new request id: a time-ordered UUID of version 7. */
export function generateReqId(): string {
  const bytes = randomBytes(16);
  // The write covers eight bytes, so random bytes 6 and 7 go back in beneath the 48-bit time.
  new DataView(bytes.buffer).setBigUint64(
    0,
    (BigInt(Date.now()) << 16n) | BigInt((bytes[6] << 8) | bytes[7]),
  );
  bytes[6] = 0x70 | (bytes[6] & 0x0f);
  bytes[8] = 0x80 | (bytes[8] & 0x3f);
  const hex = Array.from(bytes, byte => byte.toString(16).padStart(2, "0")).join("");
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}
