import { prepareZXingModule, readBarcodes as read } from "zxing-wasm/reader";
import address from "zxing-wasm/reader/zxing_reader.wasm?url";

prepareZXingModule({ overrides: { locateFile: () => address } });

/** What the codes in a picture say, of whatever kind they are. */
export async function readBarcodes(picture: ImageData | Blob): Promise<string[]> {
  const codes = await read(picture);
  return codes.map(code => code.text).filter(Boolean);
}
