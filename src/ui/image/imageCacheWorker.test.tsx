/*
 * Starts three workers one after the other on the same browser storage, to show that what one
 * keeps can be listed, and dropped, by a later one.
 */
import { expect, onTestFinished, test } from "vitest";
import type { KeptImages, Order } from "./imageCacheWorker";
import { imageFile } from "./imageFile";

const apple = `${location.origin}/pictures/product/apple`;

test("the kept pictures survive a restart until they are old", async () => {
  const first = startWorker();
  // Other tests may have left theirs.
  expect(await first.order({ openFor: -1 })).toEqual([]);
  expect(await first.order({ keep: apple })).toEqual([[apple, "image/svg+xml"]]);
  // Only one worker at a time can hold the index, so each ends before the next opens it.
  first.worker.terminate();

  const second = startWorker();
  expect(await second.order({ openFor: 7 })).toEqual([[apple, "image/svg+xml"]]);
  second.worker.terminate();

  // Minus one day puts the age limit a day ahead of now, so even a picture kept a moment ago is
  // old.
  const third = startWorker();
  expect(await third.order({ openFor: -1 })).toEqual([]);
  await expect(imageFile(apple)).rejects.toThrow();
});

function startWorker() {
  const worker = new Worker(new URL("./imageCacheWorker.ts", import.meta.url), { type: "module" });
  onTestFinished(() => worker.terminate());
  const order = (order: Order) =>
    new Promise<KeptImages>(resolve => {
      worker.onmessage = ({ data }) => resolve(data);
      worker.postMessage(order);
    });
  return { worker, order };
}
