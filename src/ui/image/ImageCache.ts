import { GlobalConfig } from "~/core/GlobalConfig";
import type { KeptImages, Order } from "./imageCacheWorker";
import { imageFile } from "./imageFile";

/** Milliseconds after the first picture: a start has better things to do first. */
const PATIENCE = 1000;

/**
 * The pictures that lie on the device, so that one seen before shows at once and without a connection. Until the
 * cache is open, and wherever it can't work, pictures come from the network as if there were none.
 */
class ImageCache {
  /** The types of the kept pictures, by address. */
  private kept = new Map<string, string>();
  /** The pictures that were read in this run. */
  private readonly files = new Map<string, string>();
  private worker?: Worker;
  private opening?: Promise<void>;
  /** Pictures are kept one after the other, out of the way of those that are being looked at. */
  private keeping?: Promise<void>;

  /** The places where a picture can be had, each for when the one before failed. */
  async *sources(address: string): AsyncGenerator<string, undefined> {
    const file = await this.read(address);
    if (file) yield file;
    yield address;
    if (file || isPicture(address)) return;
    // Without a connection the cache is worth waiting for.
    await this.open();
    const lateFile = await this.read(address);
    if (lateFile) yield lateFile;
  }

  /** Keeps a picture that was shown. The browser still has it, so that it isn't loaded twice. */
  keep(address: string): void {
    if (this.kept.has(address) || isPicture(address)) return;
    this.keeping ??= new Promise(resolve => setTimeout(resolve, PATIENCE));
    this.keeping = this.keeping.then(() => this.store(address)).catch(() => {});
  }

  private async store(address: string): Promise<void> {
    await this.open();
    if (!this.worker || this.kept.has(address)) return;
    const answer = await fetch(address, { cache: "force-cache" });
    const image = await answer.blob();
    if (!answer.ok || !image.type.startsWith("image/")) return;
    this.worker.postMessage({ keep: address, image } satisfies Order);
    this.kept.set(address, image.type);
  }

  private async read(address: string): Promise<string | undefined> {
    const type = this.kept.get(address);
    if (type === undefined || this.files.has(address)) return this.files.get(address);
    const file = await imageFile(address)
      .then(handle => handle.getFile())
      .catch(() => undefined);
    // An empty one is still being written, or never was to its end.
    if (file?.size) this.files.set(address, URL.createObjectURL(file.slice(0, file.size, type)));
    else this.kept.delete(address);
    return this.files.get(address);
  }

  private open(): Promise<void> {
    this.opening ??= this.startWorker();
    return this.opening;
  }

  private async startWorker(): Promise<void> {
    const worker = new Worker(new URL("./imageCacheWorker.ts", import.meta.url), { type: "module" });
    const images = await new Promise<KeptImages>(resolve => {
      worker.onmessage = ({ data }) => resolve(data);
      worker.onerror = () => resolve(undefined);
      worker.postMessage({ openFor: GlobalConfig.appInfo?.imageCacheDays ?? 7 } satisfies Order);
    });
    if (!images) return worker.terminate();
    this.kept = new Map(images);
    this.worker = worker;
  }
}

/** Whether an address holds the picture itself. */
const isPicture = (address: string) => address.startsWith("data:");

export const imageCache = new ImageCache();
