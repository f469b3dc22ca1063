import { expect, test, vi } from "vitest";
import type { KeptImages, Order } from "./imageCacheWorker";
import { imageFile } from "./imageFile";

test("the kept pictures survive a restart until they are old", async () => {
  const address = "https://a.vn/milk.png?v=1";
  const image = new Blob(["milk"], { type: "image/png" });
  const first = await openCache(7);
  first.send({ keep: address, image });
  await vi.waitFor(async () => expect((await (await imageFile(address)).getFile()).size).toBe(image.size));
  first.worker.terminate();

  const second = await openCache(7);
  expect(second.images).toContainEqual([address, "image/png"]);
  second.worker.terminate();

  const third = await openCache(-1);
  expect(third.images).toEqual([]);
  await expect(imageFile(address)).rejects.toThrow();
});

async function openCache(days: number) {
  const worker = new Worker(new URL("./imageCacheWorker.ts", import.meta.url), { type: "module" });
  const send = (order: Order) => worker.postMessage(order);
  const images = await new Promise<KeptImages>(resolve => {
    worker.onmessage = ({ data }) => resolve(data);
    send({ openFor: days });
  });
  return { worker, images, send };
}
