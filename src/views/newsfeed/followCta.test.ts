/*
 * Hands buttons and articles to followCta and compares the tab it shows and the action it sends
 * on. Both ways out are mocked, so no page opens.
 */
import { expect, test, vi } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readNewsFeedItem } from "~/model/newsfeed/NewsFeed";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { showTab } from "../navigation/simpleTargets";
import { followCta } from "./followCta";

vi.mock("../navigation/ProcessNavigation", () => ({ ProcessNavigation: { onHandleAction: vi.fn() } }));
vi.mock("../navigation/simpleTargets", () => ({ showTab: vi.fn() }));

/**
 * The smallest answer of the back end that the reader takes, so the articles differ just in
 * category and layout.
 */
const article = (category: number, layout: number) =>
  readNewsFeedItem(new JsonReader({ id: 1, category, layout, ctas: [], bu: [] }));
const news = article(3, 6);
const [NAVIGATION, SHOPPING] = [2, 3];

// Each row has the button, its article, the arguments for the tab and those for the action;
// undefined means no call. A voucher list without a value sends its own title, "cate" without one
// stops at the tab, and an unknown title leads to a stall.
test.each([
  [{ type: NAVIGATION, title: "campaign", value: "21" }, news, [0], ["linktocampaign", "21"]],
  [{ type: NAVIGATION, title: "list_voucher", value: undefined }, news, [0], ["linktoscene", "list_voucher"]],
  [{ type: NAVIGATION, title: "cate", value: undefined }, news, [1], undefined],
  [{ type: NAVIGATION, title: "anything", value: "4" }, news, [2], ["linktostalldetail", "4"]],
  [{ type: SHOPPING, title: "", value: "12" }, article(2, 5), undefined, ["linktogame", "12"]],
  [{ type: SHOPPING, title: "", value: "12" }, article(1, 2), undefined, ["linktoallcatalog", "12"]],
  [{ type: SHOPPING, title: "", value: "12" }, news, undefined, undefined],
])("the button %j leads where it says", (cta, item, tab, action) => {
  followCta(cta, item);
  // The whole list of calls is compared, so the mocks must be empty when a row begins.
  expect(vi.mocked(showTab).mock.calls).toEqual(tab ? [tab] : []);
  expect(vi.mocked(ProcessNavigation.onHandleAction).mock.calls).toEqual(action ? [action] : []);
});
