import * as device from "@noble/ciphers/webcrypto.js";

/**
 * The device's own AES. Browsers keep it from pages without HTTPS, such as a developer's on a phone in the same
 * network; those get one in JavaScript.
 */
async function aes() {
  return crypto.subtle ? device : import("@noble/ciphers/aes.js");
}

/** Encrypts so that any change to the cipher text shows; `about` must be the same again to decrypt. */
export async function encryptGcm(key: Uint8Array, nonce: Uint8Array, about: Uint8Array, text: Uint8Array) {
  return (await aes()).gcm(key, nonce, about).encrypt(text);
}

export async function decryptGcm(
  key: Uint8Array,
  nonce: Uint8Array,
  about: Uint8Array,
  cipherText: Uint8Array,
) {
  return (await aes()).gcm(key, nonce, about).decrypt(cipherText);
}

export async function encryptCbc(key: Uint8Array, vector: Uint8Array, text: Uint8Array) {
  return (await aes()).cbc(key, vector).encrypt(text);
}
