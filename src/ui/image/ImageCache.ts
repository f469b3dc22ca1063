import { GlobalConfig } from "~/core/GlobalConfig";
import { inThisRun, untilRunEnds } from "~/core/read";
import { wait } from "~/core/wait";
import type { KeptImages, Order } from "./imageCacheWorker";
import { imageFile } from "./imageFile";

/** Milliseconds after the first picture: a start has better things to do first. */
const PATIENCE = 1000;

/**
 * The pictures that lie on the device, so that one seen before shows at once and without a connection. Until the
 * cache is open, and wherever it can't work, pictures come from the network as if there were none.
 */
export class ImageCache {
  /** The types of the kept pictures, by address. */
  private readonly kept = new Map<string, string>();
  /** The pictures that were read in this run. */
  private readonly files = new Map<string, string>();
  /** Where the pictures came from that were seen in this run: they can be shown again at once. */
  readonly seen = new Map<string, string>();
  private worker?: Promise<Worker | undefined>;
  private patience?: Promise<void>;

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

  /** Keeps a picture that was shown. */
  async keep(address: string, source: string): Promise<void> {
    if (this.seen.get(address) === source) return;
    this.seen.set(address, source);
    if (this.kept.has(address) || isPicture(address)) return;
    this.patience ??= wait(PATIENCE);
    await inThisRun(this.patience);
    const worker = await this.open();
    worker?.postMessage({ keep: address } satisfies Order);
  }

  private async read(address: string): Promise<string | undefined> {
    const type = this.kept.get(address);
    if (type === undefined || this.files.has(address)) return this.files.get(address);
    try {
      const file = await (await imageFile(address)).getFile();
      this.files.set(address, URL.createObjectURL(file.slice(0, file.size, type)));
    } catch {
      this.kept.delete(address);
    }
    return this.files.get(address);
  }

  /** Nothing where the cache can't work. */
  open(): Promise<Worker | undefined> {
    this.worker ??= new Promise(resolve => {
      const worker = new Worker(new URL("./imageCacheWorker.ts", import.meta.url), { type: "module" });
      untilRunEnds(() => worker.terminate());
      worker.onerror = () => resolve(undefined);
      worker.onmessage = ({ data }: MessageEvent<KeptImages>) => {
        for (const [address, type] of data ?? []) this.kept.set(address, type);
        resolve(data && worker);
      };
      worker.postMessage({ openFor: GlobalConfig.appInfo?.imageCacheDays ?? 7 } satisfies Order);
    });
    return this.worker;
  }
}

/** Whether an address holds the picture itself. */
const isPicture = (address: string) => address.startsWith("data:");
