/*
 * Encrypts random bytes with GCM and checks that they decrypt to the same bytes, and that
 * decryption fails once the additional data differs.
 */
import { expect, test } from "vitest";
import { decryptGcm, encryptGcm } from "./aes";
import { randomBytes } from "./bytes";

test("what was encrypted can only be read as what it was", async () => {
  const [key, nonce, about, text] = [16, 12, 9, 100].map(randomBytes);
  const cipherText = await encryptGcm(key, nonce, about, text);
  expect(await decryptGcm(key, nonce, about, cipherText)).toEqual(text);
  await expect(decryptGcm(key, nonce, text, cipherText)).rejects.toThrow();
});
