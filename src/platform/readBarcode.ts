import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";
import address from "zxing-wasm/reader/zxing_reader.wasm?url";

prepareZXingModule({ overrides: { locateFile: () => address } });

/** The code in a picture, of whatever kind. */
export async function readBarcode(picture: ImageData): Promise<string | undefined> {
  const [code] = await readBarcodes(picture, { maxNumberOfSymbols: 1 });
  return code?.text || undefined;
}
