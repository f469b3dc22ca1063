/*
 * Renders the flash sale sliders in a browser and moves the clock past the end of the first slot,
 * to see the second take its place. The repository is read once for real data, and only then
 * mocked, so the mocks are built from what it gave.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { appTranslations } from "~/locale/AppTranslations";
import { RUNNING } from "~/model/flash-sale/FlashSaleScheme";
import { FlashSaleSliderRepository } from "~/repository/flash-sale/FlashSaleSliderRepository";
import { startApp } from "~/testing/startApp";
import { FlashSaleSliders } from "./FlashSaleSliders";

// A faked Date would otherwise carry over into whatever test runs next.
afterEach(() => void vi.useRealTimers());

test("a time slot that is over gives way to the next one", async () => {
  await startApp({ store: 1 });
  await appTranslations.load("vi");
  const slider = await FlashSaleSliderRepository.fetchListFlashSaleSlider();
  if (!slider) throw new Error("no flash sale");
  const [running, next] = slider.home;
  // Ends a minute from now, so the slot is still on at the first render.
  running.end = Date.now() + 60_000;
  // The second slot as it looks once begun. It ends 60 seconds after the first, so at the faked
  // time, one second past that end, it has 59 seconds left.
  const begun = { ...next, type: RUNNING, schemeName: running.schemeName, end: running.end + 60_000 };
  // The first load gives both slots, every later one only the slot that has begun.
  vi.spyOn(FlashSaleSliderRepository, "fetchListFlashSaleSlider")
    .mockResolvedValueOnce(slider)
    .mockResolvedValue({ ...slider, home: [begun] });
  vi.spyOn(Math, "random").mockReturnValue(0);

  await render(<FlashSaleSliders />);
  const titles = () =>
    page
      .getByRole("heading")
      .elements()
      .map(title => title.textContent);
  await expect.poll(titles).toEqual(["Đang diễn ra", "Sắp diễn ra"]);
  // Only Date is faked. Timers go on in real time, which polling and the countdown need.
  vi.useFakeTimers({ toFake: ["Date"], now: running.end + 1000 });
  await expect.poll(titles).toEqual(["Đang diễn ra"]);
  await expect.element(page.getByText(next.listProduct[0].name)).toBeVisible();
});
