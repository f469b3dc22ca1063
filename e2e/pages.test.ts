import { rm } from "node:fs/promises";
import { expect, test } from "vitest";
import { openApp } from "./harness";
import { knownFaults } from "./pages/knownFaults";
import { type Fault, visitPages } from "./pages/visitPages";

/** Where a picture of each page goes, and a sheet of all. */
const FOLDER = ".cache/pages";
/** `PAGE=voucher npm test -- pages` visits only what is named so. */
const only = process.env.PAGE ?? "";

test("every page holds in both languages, with good back ends and with failing ones", async () => {
  await rm(FOLDER, { recursive: true, force: true });
  const visits: Promise<Fault[]>[] = [];
  for (const language of ["vi", "en"] as const) {
    for (const isFailing of [false, true]) {
      const phone = await openApp({ member: "0912345678", language });
      const folder = `${FOLDER}/${language}${isFailing ? "-failing" : ""}`;
      visits.push(visitPages(phone, { isFailing, only, folder }));
    }
  }
  const tablet = await openApp({ member: "0912345678" });
  visits.push(visitPages(tablet, { isFailing: false, isTablet: true, only, folder: `${FOLDER}/tablet` }));
  const faults = Object.fromEntries(
    (await Promise.all(visits)).flat().map(({ name, rule, where }) => [`${name}: ${rule}`, where]),
  );
  const mended = knownFaults.filter(fault => fault.includes(only) && !(fault in faults));
  for (const fault of knownFaults) delete faults[fault];
  expect(faults).toEqual({});
  expect(mended).toEqual([]);
}, 600_000);
