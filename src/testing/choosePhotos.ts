import { expect, vi } from "vitest";
import { type Locator, userEvent } from "vitest/browser";

/** Taps what asks for photos, and chooses some where the browser's own dialog would do so. */
export async function choosePhotos(button: Locator, count: number): Promise<void> {
  const openDialog = vi.spyOn(HTMLInputElement.prototype, "click").mockImplementation(() => {});
  await button.click();
  await expect.poll(() => openDialog.mock.contexts).toHaveLength(1);
  const canvas = new OffscreenCanvas(80, 60);
  canvas.getContext("2d");
  const photo = new File([await canvas.convertToBlob({ type: "image/jpeg" })], "photo.jpg", {
    type: "image/jpeg",
  });
  await userEvent.upload(openDialog.mock.contexts[0] as Element, Array(count).fill(photo));
  openDialog.mockRestore();
}
