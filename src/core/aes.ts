import type { Bytes } from "./bytes";

/** Encrypts so that any change to the cipher text shows; `about` must be the same again to decrypt. */
export async function encryptGcm(key: Bytes, nonce: Bytes, about: Bytes, text: Bytes): Promise<Bytes> {
  return run("encrypt", { name: "AES-GCM", iv: nonce, additionalData: about }, key, text);
}

export async function decryptGcm(key: Bytes, nonce: Bytes, about: Bytes, cipherText: Bytes): Promise<Bytes> {
  return run("decrypt", { name: "AES-GCM", iv: nonce, additionalData: about }, key, cipherText);
}

export async function encryptCbc(key: Bytes, vector: Bytes, text: Bytes): Promise<Bytes> {
  return run("encrypt", { name: "AES-CBC", iv: vector }, key, text);
}

interface Cipher {
  name: "AES-GCM" | "AES-CBC";
  iv: Bytes;
  additionalData?: Bytes;
}

/** Uses the device's own AES, which browsers give to pages with HTTPS, and to those of localhost. */
async function run(way: "encrypt" | "decrypt", cipher: Cipher, key: Bytes, text: Bytes): Promise<Bytes> {
  const secret = await crypto.subtle.importKey("raw", key, cipher.name, false, [way]);
  return new Uint8Array(await crypto.subtle[way](cipher, secret, text));
}
