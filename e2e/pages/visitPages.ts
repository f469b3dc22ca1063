import { mkdir, writeFile } from "node:fs/promises";
import { setTimeout as wait } from "node:timers/promises";
import type { Page } from "playwright";
import { drawSheet } from "./drawSheet";
import { followRequests } from "./followRequests";
import { PATIENCE, REST } from "./patience";

const USUAL = { width: 390, height: 844 };
const SMALL = { width: 320, height: 640 };
/** The small phone of today. Its text is twice as large: more is not to be had on Android. */
const LARGEST_TEXT = { width: 360, height: 740 };
const TABLET = { width: 800, height: 1280 };
/** What a new phone draws over the page: the clock above, and its own buttons below. */
const BARS = { top: 40, bottom: 48 };

/** What is wrong with a page: the rule that it breaks, and what breaks it. */
export interface Fault {
  name: string;
  rule: string;
  where: string;
}

interface Visit {
  /** Whether the back ends fail from the first page on. */
  isFailing: boolean;
  isTablet?: boolean;
  /** Whether the phone has bars, behind which each page goes on. What they cover at its end is looked for. */
  hasBars?: boolean;
  /** Which pages it goes to: those whose names hold this text. */
  only: string;
  /** Where pictures go. */
  folder: string;
  /** Whether there is one of each page, and a sheet of all beside the folder, under the same name. */
  isDrawn: boolean;
}

/** Opens every page on a phone or a tablet, and gives what is wrong with them. */
export async function visitPages(phone: Page, visit: Visit): Promise<Fault[]> {
  const { isFailing, isTablet, hasBars, only, folder, isDrawn } = visit;
  const faults: Fault[] = [];
  const pictures = new Map<string, Buffer>();
  let name = "";
  const report = (rule: string, where: string) => faults.push({ name, rule, where });

  const requests = followRequests(phone);
  phone.on("pageerror", error => report("throws", error.message));
  await phone.emulateMedia({ reducedMotion: "reduce" });
  const app = await phone.evaluateHandle(() => window.pages());
  const names = await app.evaluate(({ prepare }) => prepare());
  if (isFailing) {
    await phone.route(/\/(api|files|pictures|services|voucher-service)\//, route =>
      route.fulfill({ status: 500 }),
    );
  }

  const open = async () => {
    let isThere = await app.evaluate(({ open }, name) => open(name), name);
    // What the last answer has brought is still to be drawn.
    for (let i = 0; i < PATIENCE / REST && requests.restingFor() < REST; i++) {
      await wait(REST);
      isThere = await app.evaluate(({ rest }) => rest());
    }
    if (!isThere || requests.open().length > 0)
      report("waits for ever", requests.open().join() || "a spinner");
  };
  const findAtEnd = async () => {
    await app.evaluate(({ goToEnd }) => goToEnd());
    return app.evaluate(({ findUnderBars }, bars) => findUnderBars(bars), BARS);
  };
  // What is a fault still is one a little later: a colour that changes, say, takes its time.
  const look = async (picture: string, isResized = false) => {
    const find = () =>
      hasBars ? findAtEnd() : app.evaluate(({ findFaults }, how) => findFaults(how), { isResized });
    if ((await find()).length === 0) return;
    await wait(5 * REST);
    for (const [rule, where] of await find()) report(rule, where);
    await phone.screenshot({ path: picture });
  };

  await mkdir(folder, { recursive: true });
  // A small phone is set to large text.
  await phone.addStyleTag({ content: "@media (width <= 320px) { html { text-size-adjust: 130%; } }" });
  await phone.addStyleTag({ content: "@media (width = 360px) { html { text-size-adjust: 200%; } }" });
  if (hasBars) {
    const devtools = await phone.context().newCDPSession(phone);
    await devtools.send("Emulation.setSafeAreaInsetsOverride", { insets: BARS });
  }
  const size = isTablet ? TABLET : SMALL;
  await phone.setViewportSize(size);
  for (name of names.filter(name => name.includes(only))) {
    await open();
    const path = `${folder}/${name.replace("/", "") || "start"}`;
    await look(`${path}-faulty.png`);
    const isResized = !isFailing && !isTablet && !hasBars;
    if (isResized) {
      if (isDrawn) await phone.screenshot({ path: `${path}-small.png` });
      await phone.setViewportSize(LARGEST_TEXT);
      await look(`${path}-largest-faulty.png`, true);
      if (isDrawn) await phone.screenshot({ path: `${path}-largest.png` });
    }
    if (isDrawn) {
      if (isResized) await phone.setViewportSize(USUAL);
      // A web page in the app draws itself anew a little later.
      if (phone.frames().length > 1) await wait(2 * REST);
      pictures.set(name, await phone.screenshot({ path: `${path}.png` }));
    }
    if (isResized) await phone.setViewportSize(size);
  }
  if (isDrawn) await writeFile(`${folder}.png`, await drawSheet(phone, pictures));
  return faults;
}
