import { text } from "~/locale/AppTranslations";
import { choosePhotos, READABLE } from "~/platform/gallery";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** What the codes say in a photo of the phone. Nothing when the shopper chooses none, or is told to try again. */
export async function choosePhotoCodes(): Promise<string[] | undefined> {
  // A photo that can't be read has no code either.
  const photos = await choosePhotos(1, READABLE).catch(() => [new Blob()]);
  if (photos.length === 0) return undefined;
  const reading = behindLoading(async () => {
    const { readBarcodes } = await import("~/platform/readBarcodes");
    return readBarcodes(photos[0]);
  });
  return reading.catch(() => {
    AppSnackBar.showFlushbar(text("load_error_message"));
    return undefined;
  });
}
