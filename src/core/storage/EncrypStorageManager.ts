import { decryptGcm, encryptCbc, encryptGcm } from "~/core/aes";
import { base64ToBytes, bytesToBase64, randomBytes, textToBytes } from "~/core/bytes";
import { settings } from "~/core/settings";
import { preferences } from "~/platform/preferences";

const NONCE_BYTES = 12;
const NONCE_TEXT = 16;
const key = textToBytes(settings.appKey.slice(0, 16));

/**
 * What concerns a member or proves who the device is. Names and values are stored encrypted; a value that was
 * tampered with, or written with another key, reads as absent. The key is part of the app: it protects from who has the
 * phone's files, not from who also has the app.
 */
export const EncrypStorageManager = {
  /** False where there is no room for it. */
  setStorage(name: string, value: string): Promise<boolean> {
    return inTurn(async () => {
      const nonce = randomBytes(NONCE_BYTES);
      const cipherText = await encryptGcm(key, nonce, textToBytes(name), textToBytes(value));
      return preferences.set(await hidden(name), bytesToBase64(nonce) + bytesToBase64(cipherText));
    });
  },

  async getObjectByKey(name: string): Promise<string | undefined> {
    await lastChange;
    const stored = await preferences.get(await hidden(name));
    if (typeof stored !== "string") return undefined;
    try {
      const nonce = base64ToBytes(stored.slice(0, NONCE_TEXT));
      const cipherText = base64ToBytes(stored.slice(NONCE_TEXT));
      return new TextDecoder().decode(await decryptGcm(key, nonce, textToBytes(name), cipherText));
    } catch {
      return undefined;
    }
  },

  clearStorageByKey(name: string): Promise<void> {
    return inTurn(async () => preferences.remove(await hidden(name)));
  },

  async onRemovedElsewhere(name: string, listener: () => void): Promise<void> {
    preferences.onRemovedElsewhere(await hidden(name), listener);
  },
};

let lastChange: Promise<unknown> = Promise.resolve();

/** Encrypting takes a moment, in which a later change must not pass an earlier one. */
function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const done = lastChange.then(change);
  lastChange = done.catch(() => {});
  return done;
}

/** The same name always gives the same key, which shows nothing of it. */
async function hidden(name: string): Promise<string> {
  return bytesToBase64(await encryptCbc(key, new Uint8Array(16), textToBytes(name)));
}
