/*
 * Runs the sections of the home tab in a browser against a sandbox whose answers each test can
 * replace by path. Some tests open the whole home page, others render single sections to measure
 * or read them without the rest. The app is started afresh before each test, and answers are set
 * before the page or section that asks for them appears. Results that come later are polled for,
 * and a test that expects something to be absent first waits for something that shows the loading
 * is done.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { provide, read } from "~/core/read";
import { BannerPosition } from "~/model/home/HomeBanner";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { HomeV2Repository } from "~/repository/home/HomeV2Repository";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { swipe } from "~/testing/swipe";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "~/views/navigation/ProcessNavigation";
import { AppSlideshow } from "./banner/AppSlideshow";
import { CircleNav } from "./CircleNav";
import { CampaignList } from "./campaign/CampaignList";
import { HighlightTiles } from "./campaign/HighlightTiles";
import { StickCampaigns } from "./campaign/StickCampaigns";
import "./HomeSections";

/**
 * Takes the first match, because a name may occur more than once on the home page and a locator
 * with several matches can't be clicked.
 */
const button = (name: string | RegExp) => page.getByRole("button", { name }).first();

beforeEach(async () => {
  await startApp();
});

test("a tile is reported by its place, and leads where it says", async () => {
  const log = vi.spyOn(appAnalytics, "logNewEventSystem");
  // With the handler stubbed a tile leads nowhere, so the home page stays open and the next tile
  // can be clicked.
  const follow = vi.spyOn(ProcessNavigation, "onHandleAction").mockResolvedValue();
  await openPage("/home");
  for (const name of ["Đi chợ ngay", "Săn ngay", "Xem ngay", "Khám phá"]) await button(name).click();

  // Compares only the event code and the id of the fourth argument. The ids are strings that count
  // the tiles from 1, in the order of the clicks above; the last two tiles share the code 017.
  expect(log.mock.calls.map(([code, , , item]) => [code, item?.id])).toEqual([
    ["016", "1"],
    ["015", "2"],
    ["017", "3"],
    ["017", "4"],
  ]);
  expect(follow.mock.calls[0]).toEqual(["linktocampaign", "21", { extraValue: "12" }]);
  // Puts the real handler back, since later tests check where a click really leads.
  follow.mockRestore();
});

/**
 * A locator is looked up anew at each use, so it can stand outside the tests and still find the
 * heading of the page that is open.
 */
const title = page.getByRole("heading", { name: "Sản phẩm trong chương trình" });
/** The products below the sticky campaigns, on the colours of one. */
const products = () => title.element().closest<HTMLElement>("[style*=gradient]");

test("the products below are those of the campaign in sight, and have its colours", async () => {
  await openPage("/home");
  await expect.element(title).toBeVisible();
  // Text and background are copied as strings here, since the element itself may change with the
  // campaign.
  const before = { words: products()?.textContent, colours: products()?.style.background };
  expect(before.words).toContain("Táo Fuji");

  // The last one lies before the first.
  const campaigns = page.getByRole("region", { name: "Chương trình nổi bật" });
  // The swipe works on the element where it is on the screen, so the strip is brought to the
  // middle first.
  campaigns.element().scrollIntoView({ block: "center" });
  const swipeToRice = async () => {
    // Swipes only while the rice isn't there yet. Without this check another round of the poll
    // could move the strip on past the campaign that was reached.
    if (!products()?.textContent.includes("Gạo")) await swipe(campaigns.element(), 300);
    return products()?.textContent;
  };
  // On a busy machine the strip may not take the first one yet.
  await expect.poll(swipeToRice, { interval: 1000 }).toContain("Gạo");
  expect(products()?.textContent).not.toContain("Táo Fuji");
  expect(products()?.style.background).not.toBe(before.colours);

  // Other campaigns begin with their first.
  const { stickCampaign } = read(HomePageV2Provider);
  // Puts a shorter list, the first two campaigns, straight into the loaded data without a request.
  // The strip stood on the last campaign, so it has to return to the first, whose products and
  // text were noted in `before`.
  stickCampaign.completed((stickCampaign.data ?? []).slice(0, 2));
  await expect.poll(() => products()?.textContent).toBe(before.words);
  await expect.element(campaigns.getByRole("button", { name: /^Tươi ngon/ })).toBeInViewport();
});

// Each row gives the target fields of a campaign and the place they lead to, as page name and tab
// index. The categories are a tab, so the page stays `/home` and only the index changes; the other
// two open a page of their own and leave the home tab chosen.
test.each([
  ["the categories", { type_more: 1 }, ["/home", ViewIndex.Category]],
  ["a stall", { type_more: 2, type_more_id: 1 }, ["/stall_detail_view", ViewIndex.Home]],
  ["a campaign", { type_more: 3, type_more_id: 9 }, ["/campaign_detail_view", ViewIndex.Home]],
])("a campaign leads to %s", async (_, target, place) => {
  const campaign = { id: 9, name: "Tuần lễ vàng", ...target };
  // Despite its name, `fail` is also used to set a successful answer: here a list with a single
  // campaign, so that the button is sure to be this one.
  await sandbox.fail({
    path: "/api/campaign/list-campaign",
    body: { status: "success", list: [campaign] },
    times: 0,
  });
  await openPage("/home");
  await button("Tuần lễ vàng").click();
  await expect.poll(() => [navigator.pageName, read(NavigationProvider).tabIndex]).toEqual(place);
});

const BANNERS = "/api/catalog/get-banner-by-store";
/**
 * The feeds behind the five sections rendered below. There are four paths for five sections,
 * because more than one section draws from the campaigns.
 */
const FEEDS = [
  "/api/home-button/get-list",
  "/api/campaign/list-campaign",
  "/api/highlight-slider/get-list",
  BANNERS,
];

// An empty answer comes in two shapes, an empty string or an empty list, and both must end like a
// failed request: with no height at all.
test.each([
  ["is empty", { body: { status: "success", message: "" } }],
  ["is an empty list", { body: { status: "success", message: [] } }],
  ["can't be had", { status: 500 }],
])("what %s takes no room", async (_, fault) => {
  // The delay holds the answers back for 200 ms, so that the height of the placeholders can be
  // measured before they go.
  for (const path of FEEDS) await sandbox.fail({ path, ...fault, delay: 200, times: 0 });
  const { container } = await render(
    <>
      <CircleNav />
      <HighlightTiles />
      <AppSlideshow position={BannerPosition.middle} />
      <StickCampaigns />
      <CampaignList />
    </>,
  );
  // Must come before the poll: while the answers are outstanding the sections keep their room,
  // here more than 500 pixels together. Without this line sections that never drew anything would
  // pass too.
  expect(container.offsetHeight).toBeGreaterThan(500);
  await expect.poll(() => container.offsetHeight).toBe(0);
});

test("the head of the page says that the shop has no banners, but only where that is known", async () => {
  // A failed request leaves open whether there are banners, so a retry is offered instead of the
  // words that there are none.
  await sandbox.fail({ path: BANNERS, status: 500 });
  await render(<AppSlideshow position={BannerPosition.header} />);
  const again = page.getByRole("button", { name: "Chạm để thử lại" });
  await expect.element(again).toBeVisible();
  // The new answer is set before the tap, because the tap sends the request that is to receive it.
  await sandbox.fail({ path: BANNERS, body: { status: "success", message: "" } });
  await again.click();
  await expect.element(page.getByText("Chưa có chương trình")).toBeVisible();
});

test("catalogues that couldn't be had come with a pull, which ends with the banners and the last products", async () => {
  const leaflets = "/api/catalog/get-catalog-by-store";
  await sandbox.fail({ path: leaflets, status: 500 });
  await openPage("/home");
  const catalogue = page.getByText("Giá tốt tuần này");
  // Waits until the catalogues were asked for and the end of the page is there, so that their
  // absence below isn't just a page still loading.
  await expect.poll(async () => (await sandbox.requests(leaflets)).length).toBe(1);
  await expect.element(page.getByRole("heading", { name: "Gợi ý cho Quý khách" })).toBeVisible();
  await expect.element(catalogue).not.toBeInTheDocument();

  let answer = () => {};
  // A promise that stays open until `answer` is called. It holds back the highlight tiles during
  // the pull.
  const tiles = new Promise<undefined>(resolve => (answer = () => resolve(undefined)));
  const ask = vi.spyOn(HomeV2Repository, "fetchHighLightBanner").mockReturnValue(tiles);
  const refresh = button("Tải lại");
  (refresh.element() as HTMLElement).click();
  await expect.element(catalogue).toBeInTheDocument();
  // The button is enabled again while the tiles are still unanswered, which shows that the end of
  // the pull doesn't wait for them.
  await expect.element(refresh).toBeEnabled();
  // Makes sure the tiles were asked for at all; otherwise the check before it would prove nothing
  // about waiting.
  expect(ask).toHaveBeenCalled();
  answer();
  ask.mockRestore();
});

test("a campaign that isn't to be listed is only found by its id", async () => {
  const home = new HomePageV2Provider();
  // Registered before the render, so that the list reads the same provider that the test asks for
  // the campaign at the end.
  provide(HomePageV2Provider, home);
  const { container } = await render(<CampaignList />);
  // A listed campaign has to appear first. On a list still empty the next check would pass without
  // meaning.
  await expect.poll(() => container.textContent).toContain("Bữa sáng đủ chất");
  expect(container.textContent).not.toContain("Tết sum vầy");
  expect(await home.findCampaign(34)).toMatchObject({ name: "Tết sum vầy" });
});
