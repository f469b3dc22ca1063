/** Bytes of memory that no other thread writes to, as the device's ciphers want them. */
export type Bytes = Uint8Array<ArrayBuffer>;

export function textToBytes(text: string): Bytes {
  return new TextEncoder().encode(text);
}

/** Bytes as Base64 with padding. */
export function bytesToBase64(bytes: Uint8Array): string {
  let text = "";
  for (let start = 0; start < bytes.length; start += 0x8000) {
    text += String.fromCharCode(...bytes.subarray(start, start + 0x8000));
  }
  return btoa(text);
}

export function base64ToBytes(text: string): Bytes {
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  // A start reads the list of stores so, for which `Uint8Array.from` takes several times as long.
  for (let i = 0; i < bytes.length; i++) bytes[i] = characters.charCodeAt(i);
  return bytes;
}

/** Bytes from the device's secure random generator. */
export function randomBytes(count: number): Bytes {
  return crypto.getRandomValues(new Uint8Array(count));
}
