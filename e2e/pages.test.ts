import { rm } from "node:fs/promises";
import { expect, test } from "vitest";
import { openApp } from "./harness";
import { knownFaults } from "./pages/knownFaults";
import { type Fault, visitPages } from "./pages/visitPages";

/** Where a picture of each page goes, and a sheet of all. They take as long as the test itself: all tests do without. */
const FOLDER = ".cache/pages";
const isDrawn = process.env.PICTURES === "on";
/** `PAGE=voucher npm test -- pages` visits only what is named so, and on one phone only: the first or `PHONE`. */
const { PAGE: only = "", PHONE: named = only && "vi" } = process.env;

interface Phone {
  language: "vi" | "en";
  isFailing?: boolean;
  isTablet?: boolean;
  hasBars?: boolean;
}

const phones: Record<string, Phone> = {
  vi: { language: "vi" },
  "vi-failing": { language: "vi", isFailing: true },
  en: { language: "en" },
  "en-failing": { language: "en", isFailing: true },
  tablet: { language: "vi", isTablet: true },
  bars: { language: "vi", hasBars: true },
};

test("every page holds in both languages, with good back ends and with failing ones", async () => {
  await rm(FOLDER, { recursive: true, force: true });
  const visits: Promise<Fault[]>[] = [];
  for (const [name, { language, isFailing = false, ...device }] of Object.entries(phones)) {
    if (named && named !== name) continue;
    const phone = await openApp({ member: "0912345678", language });
    visits.push(visitPages(phone, { ...device, isFailing, only, isDrawn, folder: `${FOLDER}/${name}` }));
  }
  const faults = Object.fromEntries(
    (await Promise.all(visits)).flat().map(({ name, rule, where }) => [`${name}: ${rule}`, where]),
  );
  const mended = knownFaults.filter(fault => fault.includes(only) && !(fault in faults));
  for (const fault of knownFaults) delete faults[fault];
  expect(faults).toEqual({});
  if (!named) expect(mended).toEqual([]);
}, 900_000);
