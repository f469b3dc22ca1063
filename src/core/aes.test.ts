import { afterEach, expect, test, vi } from "vitest";
import { decryptGcm, encryptCbc, encryptGcm } from "./aes";
import { randomBytes } from "./bytes";

const [key, nonce, about, text] = [16, 12, 9, 100].map(randomBytes);

afterEach(() => vi.unstubAllGlobals());

test("what was stored with HTTPS can be read without it, and the other way round", async () => {
  const withDevice = await encryptGcm(key, nonce, about, text);
  const nameWithDevice = await encryptCbc(key, new Uint8Array(16), about);
  vi.stubGlobal("crypto", {});
  expect(await encryptGcm(key, nonce, about, text)).toEqual(withDevice);
  expect(await encryptCbc(key, new Uint8Array(16), about)).toEqual(nameWithDevice);
  expect(await decryptGcm(key, nonce, about, withDevice)).toEqual(text);
  await expect(decryptGcm(key, nonce, text, withDevice)).rejects.toThrow();

  vi.unstubAllGlobals();
  expect(await decryptGcm(key, nonce, about, withDevice)).toEqual(text);
  await expect(decryptGcm(key, nonce, text, withDevice)).rejects.toThrow();
});
