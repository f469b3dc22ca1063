import { prepareZXingModule, purgeZXingModule, readBarcodes as read } from "zxing-wasm/reader";
import address from "zxing-wasm/reader/zxing_reader.wasm?url";
import { loaderOf } from "./zxing";

const load = loaderOf({ prepare: prepareZXingModule, purge: purgeZXingModule, address });

/**
 * What the codes in a picture say, of whatever kind they are. One that can't be read has none. Fails only while the
 * reader itself can't be had.
 */
export async function readBarcodes(picture: ImageData | Blob): Promise<string[]> {
  await load();
  const codes = await read(picture).catch(() => []);
  return codes.map(code => code.text).filter(Boolean);
}
