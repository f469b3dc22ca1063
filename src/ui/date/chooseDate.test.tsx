/*
 * Turns the wheels of `chooseDate` in a browser, by scrolling and by keys, and checks the date
 * that its promise gives. Each test opens the sheet over a page that is pushed beforehand, and
 * awaits the promise only after confirming or going back, since it stays pending until then.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { chooseDate } from "./chooseDate";
import "~/style/global.css";

const wheel = (name: string) => page.getByRole("spinbutton", { name });

/** Opens the wheels; members are born until the 15th of March 2010. */
function open(start: string) {
  return chooseDate({ title: "Birthday", earliest: "1900-01-01", latest: "2010-03-15", start });
}

/** Rolls a wheel as a finger does: through every number on the way. */
async function roll(name: string, rows: number) {
  await expect.element(wheel(name)).toBeVisible();
  const element = wheel(name).element();
  // 40 is the height of a row in `WheelColumn`, so two rows are 80 pixels.
  const end = element.scrollTop + rows * 40;
  element.scrollTo({ top: end, behavior: "smooth" });
  // Confirming before the scroll has ended would take a number from the way.
  await expect.poll(() => element.scrollTop).toBe(end);
}

beforeEach(async () => {
  void navigator.pushView(<h1>Profile</h1>);
  await render(<NavigatorView />);
});

afterEach(() => {
  // The tests share one navigator, so nothing may stay open for the next one.
  for (const entry of navigator.stack) navigator.close(entry);
});

test("wheels that a finger turns give the date in the middle, and lose no day on the way", async () => {
  // The month passes February with the day still at 31, which is cut only at rest; March has a
  // 31st again.
  const chosen = open("1994-01-31");
  await roll("month", 2);
  await roll("year", -4);
  await page.getByRole("button", { name: "confirm" }).click();
  expect(await chosen).toBe("1990-03-31");
});

test("at rest there are only days that may be chosen", async () => {
  const chosen = open("2009-12-31");
  await expect.element(wheel("day")).toHaveAttribute("aria-valuenow", "31");
  wheel("year").element().focus();
  // This gives 2010-12-31, which is past the latest date, so month and day fall back to 3 and 15.
  await userEvent.keyboard("{ArrowUp}");
  await expect.element(wheel("month")).toHaveAttribute("aria-valuenow", "3");
  await expect.element(wheel("day")).toHaveAttribute("aria-valuenow", "15");
  // 2010 - 10 - 10 + 1 = 1991. The month and day stay where the limit had put them.
  await userEvent.keyboard("{PageDown}{PageDown}{ArrowUp}");
  await expect.element(wheel("year")).toHaveAttribute("aria-valuenow", "1991");
  await page.getByRole("button", { name: "confirm" }).click();
  expect(await chosen).toBe("1991-03-15");
});

test("a date that is too late opens on the latest one, and closing the sheet chooses none", async () => {
  const chosen = open("2026-12-31");
  await expect.element(wheel("year")).toHaveAttribute("aria-valuenow", "2010");
  navigator.back();
  expect(await chosen).toBeUndefined();
});
