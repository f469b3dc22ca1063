/*
 * Runs the picture component in a browser and follows where its source comes from: the network,
 * the device or, when nothing can be had, a placeholder. Expectations on the rendered source poll,
 * because KeptImage awaits each place from ImageCache and moves on only after a load or error
 * event. Expected addresses are built with imageAddress, so they hold whatever version
 * GlobalConfig carries by then.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { AppInfo } from "~/model/start/AppInfo";
import "~/style/global.css";
import { connect } from "~/testing/connect";
import { CustomNetworkImage } from "./CustomNetworkImage";
import { ImageCache } from "./ImageCache";
import { imageAddress } from "./imageAddress";

const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg"/>')}`;

test("an address is completed and carries the version of the pictures", () => {
  // Both paths count on appInfo being unset, which makes the version fall back to 1; setting it to
  // 3 has to come after them.
  expect(imageAddress("/pictures/a.png")).toBe(`${location.origin}/pictures/a.png?v=1`);
  expect(imageAddress("pictures/a.png")).toBe(`${location.origin}/pictures/a.png?v=1`);
  GlobalConfig.appInfo = { imageCacheVersion: 3 } as AppInfo;
  expect(imageAddress("https://a.vn/b.png?w=2")).toBe("https://a.vn/b.png?w=2?v=3");
  expect(imageAddress(PICTURE)).toBe(PICTURE);
});

// The last case has the right prefix but can't be decoded. Its data URL is the only place that
// sources yields, so the error leads straight to the placeholder.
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

test("a picture has its final size when it is first painted", async () => {
  const looks: string[] = [];
  const note = ({ target }: Event) => {
    const { padding, objectFit } = getComputedStyle(target as Element);
    looks.push(`${padding} ${objectFit}`);
  };
  // The empty div provides a container to listen on before the picture exists. Load events don't
  // bubble, so only a capturing listener on an ancestor gets them.
  const screen = await render(<div />);
  // Before React hears of it.
  screen.container.addEventListener("load", note, { capture: true });
  await screen.rerender(<CustomNetworkImage image={PICTURE} width={80} height={60} fit="cover" />);
  await expect.poll(() => sourceIn(screen.container)).toBe(PICTURE);
  await expect.poll(() => looks.length).toBeGreaterThan(0);
  expect(new Set(looks)).toEqual(new Set(["0px cover"]));
});

test("a picture that was seen in an earlier run comes from the device", async () => {
  // This test needs the real methods: open starts the worker, and keep sends it the address to
  // store.
  vi.mocked(ImageCache.prototype.keep).mockRestore();
  vi.mocked(ImageCache.prototype.open).mockRestore();
  const imageCache = read(ImageCache);
  const image = "/pictures/product/apple";
  const first = await render(<CustomNetworkImage image={image} />);
  await expect.poll(() => sourceIn(first.container)).toBe(imageAddress(image));
  // Each poll starts a new generator and takes its first place: the plain address until the cache
  // knows a file for it, a blob URL afterwards.
  const bestSource = async () => (await imageCache.sources(imageAddress(image)).next()).value;
  await expect.poll(bestSource).toMatch(/^blob:/);

  // KeptImage starts with what seen holds, here the network address, and would then never ask for
  // the file.
  imageCache.seen.clear();
  const second = await render(<CustomNetworkImage image={image} />);
  await expect.poll(() => sourceIn(second.container)).toMatch(/^blob:/);
  await expect.poll(() => second.container.querySelector("img")?.naturalWidth).toBe(400);
});

test("a picture that was seen, and can't be had any more, keeps its place", async () => {
  const image = "/pictures/none";
  // With a seen address the picture is requested at once. After it fails, sources yields that same
  // address first, which tryNext skips before it runs out of places and sets null.
  read(ImageCache).seen.set(imageAddress(image), imageAddress(image));
  const screen = await render(<CustomNetworkImage image={image} />);
  await expect.poll(() => screen.container.querySelector("svg")).not.toBeNull();
});

test("a picture that couldn't be had comes when the connection is back", async () => {
  const image = "/pictures/product/orange";
  const sources = vi.spyOn(ImageCache.prototype, "sources");
  // Only the first call gets this broken picture and then no other place. The retry calls sources
  // again and reaches the real one.
  sources.mockImplementationOnce(async function* () {
    yield "data:image/png;base64,xx";
    return undefined;
  });
  await connect("Offline");
  const screen = await render(<CustomNetworkImage image={image} />);
  await expect.poll(() => screen.container.querySelector("svg")).not.toBeNull();
  await connect("WiFi");
  await expect.poll(() => sourceIn(screen.container)).toBe(imageAddress(image));
});

const sourceIn = (container: Element) => container.querySelector("img")?.src;
