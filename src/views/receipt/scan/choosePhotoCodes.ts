import { choosePhotos, READABLE } from "~/platform/gallery";
import { behindLoading } from "~/ui/dialog/behindLoading";

/** What the codes say in a photo of the phone. Nothing when the shopper chooses none. */
export async function choosePhotoCodes(): Promise<string[] | undefined> {
  // A photo that can't be read has no code either.
  const photos = await choosePhotos(1, READABLE).catch(() => [new Blob()]);
  if (photos.length === 0) return undefined;
  return behindLoading(async () => {
    const { readBarcodes } = await import("~/platform/readBarcodes");
    return readBarcodes(photos[0]).catch(() => []);
  });
}
