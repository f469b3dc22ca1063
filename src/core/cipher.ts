import { encryptCbc } from "./aes";
import { bytesToBase64, randomBytes, textToBytes } from "./bytes";
import { settings } from "./settings";

/**
 * Encrypts a field that only the back end may read: AES-256-CBC under the app key, with the random vector behind
 * the cipher text. Fails rather than let a field go out in the clear.
 */
export async function encryptAes256(text: string): Promise<string> {
  const vector = randomBytes(16);
  const cipherText = await encryptCbc(textToBytes(settings.appKey), vector, textToBytes(text));
  const bytes = new Uint8Array(cipherText.length + vector.length);
  bytes.set(cipherText);
  bytes.set(vector, cipherText.length);
  return bytesToBase64(bytes);
}
