import sqlite3InitModule, {
  type Database,
  type SAHPoolUtil,
  type Sqlite3Static,
} from "@sqlite.org/sqlite-wasm";
import { hashString } from "~/core/utility";
import { wait } from "~/core/wait";
import { imageFile, imageFolder } from "./imageFile";

/** Opens the cache, without what is older than a number of days, or keeps the picture of an address. */
export type Order = { openFor: number } | { keep: string };

/**
 * What the worker answers: the address and the type of every picture when it opened the cache, and of each one that
 * it keeps from then on. Nothing where the cache can't work.
 */
export type KeptImages = [address: string, type: string][] | undefined;

const DAY = 86_400_000;
const ATTEMPTS = 5;
const PAUSE = 400;

let index: Database;
/** One order after the other, out of the way of the pictures that are being looked at. */
let work = Promise.resolve();

addEventListener("message", ({ data: order }: MessageEvent<Order>) => {
  work = work
    .then(() => ("keep" in order ? keep(order.keep) : open(order.openFor)))
    // A picture can't be read, or there is no room for it.
    .catch(() => {});
});

async function open(days: number): Promise<void> {
  try {
    index = await openIndex();
    await dropOld(days);
    postMessage(index.selectArrays("SELECT address, type FROM image"));
  } catch {
    // Another window has the index, or the browser has no place for one.
    postMessage(undefined);
  }
}

async function openIndex(): Promise<Database> {
  const { OpfsSAHPoolDb } = await openStorage(await sqlite3InitModule());
  const database = new OpfsSAHPoolDb("/images.db");
  database.exec(
    "CREATE TABLE IF NOT EXISTS image (address TEXT PRIMARY KEY, type TEXT NOT NULL, keptAt INTEGER NOT NULL)",
  );
  return database;
}

/** Fails while another window has the storage. One that was just closed lets go of it in a moment. */
async function openStorage(sqlite: Sqlite3Static): Promise<SAHPoolUtil> {
  for (let attempt = 1; ; attempt++) {
    try {
      const options = {
        // A name can be tried only once.
        name: `images-${attempt}`,
        directory: ".image-index",
        preserveOnInitFailure: true,
        // A second window is no fault to tell of.
        verbosity: 0,
      };
      return await sqlite.installOpfsSAHPoolVfs(options);
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await wait(PAUSE);
    }
  }
}

async function dropOld(days: number): Promise<void> {
  const old = index.selectValues(
    "DELETE FROM image WHERE keptAt < ? RETURNING address",
    Date.now() - days * DAY,
  );
  const folder = await imageFolder();
  for (const address of old) await folder.removeEntry(hashString(address as string)).catch(() => {});
}

/** The browser still has the picture, so that it isn't loaded twice. What is in the index can be shown. */
async function keep(address: string): Promise<void> {
  if (index.selectValue("SELECT 1 FROM image WHERE address = ?", address)) return;
  const answer = await fetch(address, { cache: "force-cache" });
  const image = await answer.blob();
  if (!answer.ok || !image.type.startsWith("image/")) return;

  const file = await (await imageFile(address, { create: true })).createWritable();
  await file.write(image);
  await file.close();
  index.exec("INSERT INTO image VALUES (?, ?, ?)", { bind: [address, image.type, Date.now()] });
  postMessage([[address, image.type]] satisfies KeptImages);
}
