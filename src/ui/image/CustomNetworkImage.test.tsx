import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { AppInfo } from "~/model/start/AppInfo";
import { CustomNetworkImage } from "./CustomNetworkImage";
import { imageAddress } from "./imageAddress";
import type { KeptImages, Order } from "./imageCacheWorker";
import { imageFile } from "./imageFile";

const DOT = '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><path d="M0 0h8v8H0z"/></svg>';
const PICTURE = `data:image/svg+xml;base64,${btoa(DOT)}`;

test("an address is completed and carries the version of the pictures", () => {
  expect(imageAddress("/pictures/a.png")).toBe(`${location.origin}/pictures/a.png?v=1`);
  GlobalConfig.appInfo = { imageCacheVersion: 3 } as AppInfo;
  expect(imageAddress("https://a.vn/b.png?w=2")).toBe("https://a.vn/b.png?w=2?v=3");
  expect(imageAddress(PICTURE)).toBe(PICTURE);
});

test.each([
  ["a picture in its own address", PICTURE, "img"],
  ["nothing", undefined, "svg"],
  ["no picture at all", "data:image/png;base64,xx", "svg"],
])("%s keeps its place", async (_, image, element) => {
  const screen = await render(<CustomNetworkImage image={image} width={80} height={60} alt="Milk" />);
  await expect.poll(() => screen.container.querySelector(element)).not.toBeNull();
  const box = screen.getByRole("img", { name: "Milk" }).element().getBoundingClientRect();
  expect([box.width, box.height]).toEqual([80, 60]);
});

test("a picture that was seen shows without a connection", async () => {
  // The browser has the picture once; then the network is gone.
  const fetching = vi
    .spyOn(window, "fetch")
    .mockResolvedValue(new Response(DOT, { headers: { "Content-Type": "image/svg+xml" } }));
  const image = `${location.origin}/favicon.svg`;
  const first = await render(<CustomNetworkImage image={image} />);
  await new Promise(r => setTimeout(r, 4000)); console.log("DBG", first.container.innerHTML, fetching.mock.calls.length);
  await expect.poll(() => fetching.mock.calls.length, { timeout: 10_000 }).toBeGreaterThan(0);
  await first.unmount();

  const second = await render(<CustomNetworkImage image={image} />);
  await expect.poll(() => second.container.querySelector("img")?.src).toMatch(/^blob:/);
  await expect.poll(() => second.container.querySelector("img")?.naturalWidth).toBe(8);
});

test("the cache survives a restart and drops what is old", async () => {
  const address = "https://a.vn/old.svg?v=1";
  const first = await openCache(7);
  console.log("DBG", first.images);
  first.worker.postMessage({
    keep: address,
    image: new Blob([DOT], { type: "image/svg+xml" }),
  } satisfies Order);
  await vi.waitFor(async () => expect((await (await imageFile(address)).getFile()).size).toBe(DOT.length));
  first.worker.terminate();

  const second = await openCache(7);
  expect(second.images).toContainEqual([address, "image/svg+xml"]);
  second.worker.terminate();

  const third = await openCache(-1);
  expect(third.images).toEqual([]);
  await expect(imageFile(address)).rejects.toThrow();
  third.worker.terminate();
});

async function openCache(days: number) {
  const worker = new Worker(new URL("./imageCacheWorker.ts", import.meta.url), { type: "module" });
  const images = await new Promise<KeptImages>(resolve => {
    worker.onmessage = ({ data }) => resolve(data);
    worker.postMessage({ openFor: days } satisfies Order);
  });
  return { worker, images };
}
