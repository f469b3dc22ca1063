import { Camera } from "@capacitor/camera";

/** The longest side of a photo that is sent, in pixels. */
const SIZE = 512;
/** The same for one in which a code is looked for. */
export const READABLE = 2000;

/**
 * Lets the shopper choose some of the phone's photos, and gives small copies. None where they change their mind. Fails
 * where a photo can't be read.
 */
export async function choosePhotos(limit: number, size = SIZE): Promise<Blob[]> {
  const choice = Camera.chooseFromGallery({ allowMultipleSelection: true, limit });
  const { results } = await choice.catch(() => ({ results: [] }));
  return Promise.all(results.map(({ webPath = "" }) => shrink(webPath, size)));
}

async function shrink(address: string, size: number): Promise<Blob> {
  const picture = await createImageBitmap(await (await fetch(address)).blob());
  const scale = Math.min(1, size / Math.max(picture.width, picture.height));
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext("2d")?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      copy => (copy ? resolve(copy) : reject(new Error("the photo can't be read"))),
      "image/jpeg",
    ),
  );
}
