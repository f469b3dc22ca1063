import { prepareZXingModule, purgeZXingModule, writeBarcode } from "zxing-wasm/writer";
import address from "zxing-wasm/writer/zxing_writer.wasm?url";
import { loaderOf } from "./zxing";

const load = loaderOf({ prepare: prepareZXingModule, purge: purgeZXingModule, address });

export type BarcodeFormat = "Code128" | "QRCode";

/** Draws a code that a till can scan, as the address of a picture. */
export async function drawBarcode(code: string, format: BarcodeFormat): Promise<string> {
  await load();
  const { svg, error } = await writeBarcode(code, { format, addQuietZones: true });
  if (!svg) throw new Error(error);
  // It fills its place, with straight edges.
  const scaled = svg.replace(
    /width="(\d+)" height="(\d+)"/,
    'viewBox="0 0 $1 $2" preserveAspectRatio="none" shape-rendering="crispEdges"',
  );
  return `data:image/svg+xml,${encodeURIComponent(scaled)}`;
}
