/*
 * Replaces the browser's camera with a canvas that shows a barcode, so `film` has to run before
 * the app asks for the camera.
 */
import { onTestFinished, vi } from "vitest";
import { prepareZXingModule, type WriterOptions, writeBarcode } from "zxing-wasm/writer";
import address from "zxing-wasm/writer/zxing_writer.wasm?url";

prepareZXingModule({ overrides: { locateFile: () => address } });

/** Plays the phone's camera, in front of which a code is held. */
export async function film(code: string, format: WriterOptions["format"] = "EAN-13"): Promise<void> {
  const { image } = await writeBarcode(code, { format, scale: 2, addQuietZones: true });
  const picture = await createImageBitmap(image as Blob);
  const screen = Object.assign(document.createElement("canvas"), { width: 1280, height: 960 });
  const draw = () => {
    const context = screen.getContext("2d") as CanvasRenderingContext2D;
    context.fillStyle = "#fff";
    context.fillRect(0, 0, 1280, 960);
    // Centres the code: a picture 200 wide starts at 640 - 100 = 540.
    context.drawImage(picture, 640 - picture.width / 2, 480 - picture.height / 2);
  };
  draw();
  // A captured canvas gives a new frame only when it is painted, so a single drawing would leave
  // the stream still.
  const filming = setInterval(draw, 50);
  onTestFinished(() => clearInterval(filming));
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockImplementation(async () => screen.captureStream(20));
}
