import { gcmsiv } from "@noble/ciphers/aes.js";
import { base64ToBytes, bytesToBase64, randomBytes } from "~/core/bytes";
import { settings } from "~/core/settings";
import { preferences } from "~/platform/preferences";

const NONCE = 12;
const key = new TextEncoder().encode(settings.appKey.slice(0, 16));

/**
 * What concerns a member or proves who the device is. Names and values are stored encrypted; a value that was
 * tampered with, or written with another key, reads as absent.
 */
export const EncrypStorageManager = {
  async setStorage(name: string, value: string): Promise<void> {
    const nonce = randomBytes(NONCE);
    const cipherText = gcmsiv(key, nonce, encode(name)).encrypt(encode(value));
    await preferences.set(hidden(name), bytesToBase64(nonce) + bytesToBase64(cipherText));
  },

  async getObjectByKey(name: string): Promise<string | undefined> {
    const stored = await preferences.get(hidden(name));
    if (typeof stored !== "string") return undefined;
    try {
      const nonce = base64ToBytes(stored.slice(0, 16));
      const cipherText = base64ToBytes(stored.slice(16));
      return new TextDecoder().decode(gcmsiv(key, nonce, encode(name)).decrypt(cipherText));
    } catch {
      return undefined;
    }
  },

  clearStorageByKey: (name: string) => preferences.remove(hidden(name)),
};

const encode = (text: string) => new TextEncoder().encode(text);

/** The same name always gives the same key, which shows nothing of it. */
const hidden = (name: string) => bytesToBase64(gcmsiv(key, new Uint8Array(NONCE)).encrypt(encode(name)));
