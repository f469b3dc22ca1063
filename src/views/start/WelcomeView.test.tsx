/*
 * Tests the welcome slides within a real navigator: both ways to the last slide, the step from
 * there to the shop, and the change of language by the flag. The two spies on the analytics live
 * as long as the file, so beforeEach clears their calls, empties the navigator and pushes a new
 * WelcomeView. Each test then renders the navigator itself, one of them together with the
 * messages.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appTranslations } from "~/locale/AppTranslations";
import { application } from "~/locale/application";
import { Messages } from "~/ui/message/Messages";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { WelcomeView } from "./WelcomeView";

const clicks = vi.spyOn(appAnalytics, "logUsingChooseStore");
const slides = vi.spyOn(appAnalytics, "logWelcomePage");

beforeEach(async () => {
  // The tests find buttons and pictures by their Vietnamese texts, so these must be loaded before
  // the view is rendered.
  await appTranslations.load("vi");
  GlobalConfig.storeId = 1;
  vi.clearAllMocks();
  navigator.install({ "/home": { page: async () => () => "Trang chủ" } });
  // The navigator is shared by the tests and would still hold the pages of the one before.
  runInAction(() => (navigator.entries = []));
  void navigator.pushView(<WelcomeView />);
});

test.each([
  ["Tiếp theo", "Intro_next_click"],
  ["Bỏ qua", "Intro_skip_click"],
])("%s leads to the last slide, and that one to the shop", async (label, event) => {
  const { getByRole, getByText } = await render(<NavigatorView />);
  await expect.element(getByRole("img", { name: "Đi chợ online, giao tận nhà" })).toBeInViewport();
  await getByRole("button", { name: label }).click();
  // Nine tenths of the picture must be in sight, so a slide that is just coming in does not count
  // yet.
  await expect.element(getByRole("img", { name: "Tìm cửa hàng gần nhất" })).toBeInViewport({ ratio: 0.9 });
  expect(slides.mock.calls).toEqual([["1"]]);

  await getByRole("button", { name: "Khám phá ngay" }).click();
  await expect.element(getByText("Trang chủ")).toBeVisible();
  // The whole list is compared, so an extra or repeated event fails as well. Only the middle one
  // depends on the button that was tapped.
  expect(clicks.mock.calls).toEqual([["Intro_view"], [event], ["Intro_find_click"]]);
});

test("the flag changes the language only when the back end agrees", async () => {
  // The first answer is a refusal: a message appears, and the skip button must keep its Vietnamese
  // label.
  const change = vi.spyOn(application, "changeLanguage").mockResolvedValue(false);
  const { getByRole, getByText } = await render(
    <>
      <NavigatorView />
      <Messages />
    </>,
  );
  await getByRole("button", { name: "English" }).click();
  await expect.element(getByText("Chưa thể đổi ngôn ngữ. Vui lòng thử lại.")).toBeVisible();
  await expect.element(getByRole("button", { name: "Bỏ qua" })).toBeVisible();

  // The mock stands in for the entire change, so it has to load the texts itself before it answers
  // true. The view that is already open must then switch to English, pictures' names included.
  change.mockImplementation(async code => appTranslations.load(code).then(() => true));
  await getByRole("button", { name: "English" }).click();
  await expect.element(getByRole("button", { name: "Skip" })).toBeVisible();
  await expect.element(getByRole("img", { name: "Shop online, we deliver" })).toBeInViewport();
});
