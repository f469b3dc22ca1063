import sqlite3InitModule, {
  type Database,
  type SAHPoolUtil,
  type Sqlite3Static,
} from "@sqlite.org/sqlite-wasm";
import { hashString } from "~/core/utility";
import { imageFile, imageFolder } from "./imageFile";

/** Opens the cache, without what is older than a number of days, or keeps a picture. */
export type Order = { openFor: number } | { keep: string; image: Blob };

/** What the worker answers when it opened the cache: each picture's address and type. Nothing where it can't work. */
export type KeptImages = [address: string, type: string][] | undefined;

const DAY = 86_400_000;
const ATTEMPTS = 5;
const PAUSE = 400;

let index: Database;

addEventListener("message", async ({ data: order }: MessageEvent<Order>) => {
  if ("keep" in order) return keep(order.keep, order.image);
  let images: KeptImages;
  try {
    index = await openIndex();
    await dropOld(order.openFor);
    images = index.selectArrays("SELECT address, type FROM image") as KeptImages;
  } catch {
    // Another window has the index, or the browser has no room for one.
  }
  postMessage(images);
});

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
      // A name can be tried only once.
      const name = `images-${attempt}`;
      return await sqlite.installOpfsSAHPoolVfs({
        name,
        directory: ".image-index",
        preserveOnInitFailure: true,
      });
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await new Promise(resolve => setTimeout(resolve, PAUSE));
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

/** The index comes first, so that every file is dropped one day. */
async function keep(address: string, image: Blob): Promise<void> {
  index.exec("INSERT OR REPLACE INTO image VALUES (?, ?, ?)", { bind: [address, image.type, Date.now()] });
  const file = await (await imageFile(address, { create: true })).createWritable();
  await file.write(image);
  await file.close();
}
