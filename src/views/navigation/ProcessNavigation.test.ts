/*
 * Checks which screen each action or link leads to. The modules that open something are replaced
 * by functions that write their name and arguments into one record, `opened`, while the navigation
 * code itself and the routes are the real ones. The tests compare the whole record, so an opening
 * too many fails as well as a wrong one, and the record has to be empty when a test begins. A
 * member with one saved voucher is set up before each test; tests that need a guest or no voucher
 * change that themselves.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

/**
 * Vitest moves the `vi.mock` calls above the imports, so what their factories use has to be
 * created in `vi.hoisted`, which moves up with them.
 */
const { opened, opens } = vi.hoisted(() => {
  /** Told of each page, tab, message and look-up that an action leads to. */
  const opened = vi.fn();
  // Builds an object with one function for each name. For example,
  // `opens("linkToGame").linkToGame("7")` records ["linkToGame", "7"].
  const opens = (...names: string[]) =>
    Object.fromEntries(names.map(name => [name, (...args: unknown[]) => opened(name, ...args)]));
  return { opened, opens };
});
// Each factory below has to name the exports that the navigation code uses: Vitest throws when one
// is read that the factory leaves out.
vi.mock("~/platform/app", () => opens("openOutside"));
vi.mock("~/ui/dialog/customGeneralDialog", () => opens("customGeneralDialog"));
vi.mock("~/ui/openSignIn", () => opens("openSignIn"));
// Here the export is an object with a method, so the recording function sits one level deeper.
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: opens("showFlushbar") }));
vi.mock("../account/AccountSetting", () => opens("openAccountSetting"));
vi.mock("../cart/openCart", () => opens("openCart"));
vi.mock("../campaign/linkToCampaignDetail", () => opens("linkToCampaignDetail"));
vi.mock("../flash-sale/linkToFlashSaleDetail", () => opens("linkToFlashSaleDetail"));
vi.mock("../game/linkToGame", () => opens("linkToGame"));
vi.mock("../leaflet/linkToCatalog", () => opens("linkToCatalog", "linkToAllCatalog"));
vi.mock("../newsfeed/linkToNewsFeed", () => opens("linkToNewsFeed"));
vi.mock("../product/linkToEcmCategoryPage", () => opens("linkToEcmCategoryPage"));
vi.mock("../product/linkToProductDetail", () => opens("linkToProductDetail"));
vi.mock("../quick-commerce/linkToQuickEcom", () =>
  opens("linkToQuickEcomHome", "linkToQuickEcomCate", "linkToQuickEcomStall"),
);
vi.mock("../stall/linkToStallDetail", () => opens("linkToStallDetail"));
vi.mock("../voucher/linkToVoucherDetail", () => opens("linkToVoucherDetail"));

import { GlobalConfig } from "~/core/GlobalConfig";
import { provide } from "~/core/read";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { routes } from "../routes";
import { openLink } from "./openLink";
import { ProcessNavigation } from "./ProcessNavigation";
import { promotions } from "./promotions";

// The routes and the home page go in before `push` is replaced, so there is a real page on the
// stack.
navigator.install(routes);
void navigator.push("/home");
// From here on a push is only recorded and adds no page to the stack.
vi.spyOn(navigator, "push").mockImplementation((...page) => opened("push", ...page));
const savedVouchers = vi.spyOn(VoucherRepository, "fetchAllVoucher");
const reported = vi.fn();
vi.stubGlobal("reportError", reported);

/**
 * Without a phone number there is no member at all, which makes the shopper a guest.
 */
const signIn = (phone?: string) =>
  runInAction(() => (GlobalConfig.userInfoLoyalty = phone ? ({ phone } as UserInfoLoyalty) : undefined));

beforeEach(() => {
  provide(NavigationProvider, opens("switchTo") as unknown as NavigationProvider);
  provide(ECMTrackingOrderProvider, opens("loadTracking") as unknown as ECMTrackingOrderProvider);
  savedVouchers.mockResolvedValue([{ id: 1 } as VoucherItem]);
  signIn("0912345678");
});

/** An action, and all that it opens. */
type Row = [action: [type: string, value: string, extraValue?: string], ...opened: unknown[][]];

/**
 * Waits until the action is carried out, its lazy import included. It returns the whole record,
 * not only what this action has added, so a test that follows two actions sees both.
 */
async function follow([type, value, extraValue]: Row[0]) {
  await ProcessNavigation.onHandleAction(type, value, { extraValue });
  return opened.mock.calls;
}

const invalid = ["showFlushbar", "Invalid url"];
/**
 * The first tab is also where a scene ends that can't be opened by name, such as "nowhere",
 * "sign_in" or "maintain".
 */
const home = ["switchTo", 0];
/**
 * Number and status arrive as numbers: "1234_3" gives order 1234 with status 3, and "1234_x" gives
 * status 0. A value without exactly two parts leads to the list of orders instead.
 */
const orderPage = (order: number, status: number) => ["push", "/ecm-tracking-order-view", { order, status }];
const news = { title: "st_news", url: "http://www.my-zu.example/A" };
const survey = { title: "survey_title", url: "https://www.my-zu.example/S" };

// A row holds the action and then each expected opening in order; a row with nothing after the
// action expects none. "constructor" is such a row, because every plain object inherits a property
// of that name. The type counts in any case and with spaces around it, while a web address reaches
// its page as written. A missing or blank extra value becomes "0", as the rows for stalls and
// flash sales show.
test.each<Row>([
  [["linktoproductcategory", "12"], ["linkToEcmCategoryPage"]],
  [["linktoecmcategory", "12"], ["linkToEcmCategoryPage"]],
  [
    ["linktoproductdetail", " 8936 "],
    ["linkToProductDetail", "8936"],
  ],
  [
    ["linktogame", "7"],
    ["linkToGame", "7"],
  ],
  [
    ["linktocatalog", "15"],
    ["linkToCatalog", "15"],
  ],
  [
    ["linktoallcatalog", "12, 15"],
    ["linkToAllCatalog", "12, 15"],
  ],
  [
    ["linktonewsfeed", "103"],
    ["linkToNewsFeed", "103"],
  ],
  [
    ["linktovoucher", "3", "1"],
    ["linkToVoucherDetail", "3", { myVoucher: true }],
  ],
  [
    ["linktovoucher", "3", "2"],
    ["linkToVoucherDetail", "3", { myVoucher: false }],
  ],
  [
    ["linktostalldetail", "4", "21"],
    ["linkToStallDetail", "4", { schemeActiveId: "21" }],
  ],
  [
    ["linktostalldetail", "4", " "],
    ["linkToStallDetail", "4", { schemeActiveId: "0" }],
  ],
  [
    ["linktoflashsaledetail", "41"],
    ["linkToFlashSaleDetail", "41", { flashSaleSliderId: "0" }],
  ],
  [
    ["linktocampaign", "31", "2"],
    ["linkToCampaignDetail", "31", { schemeActiveId: "2" }],
  ],
  [
    ["linktoquickecomcate", "2"],
    ["linkToQuickEcomCate", "2"],
  ],
  [
    ["linktoquickecomstall", "2"],
    ["linkToQuickEcomStall", "2"],
  ],
  [["linktoquickecomhome", "0"], ["linkToQuickEcomHome"]],
  [
    ["linktocheckprice", ""],
    ["push", "/check-price-intro-view"],
  ],
  [
    ["linktonotiview", ""],
    ["switchTo", 3],
  ],
  [["linktoinvitefriend", ""], ["openAccountSetting"]],
  [
    ["openpopup", "Zu! mừng Tết"],
    ["customGeneralDialog", { title: "Zu! mừng Tết" }],
  ],
  [["linktopersonalized", "1"]],
  [["constructor", "1"]],

  [
    [" LinkToWebPage ", " https://zu.test/A "],
    ["push", "/web-view", { url: " https://zu.test/A " }],
  ],
  [
    ["linktowebbrowser", "HTTPS://zu.test/A"],
    ["openOutside", "HTTPS://zu.test/A"],
  ],
  [
    ["linktonewsdetails", " http://www.my-zu.example/A"],
    ["push", "/show-web-view", news],
  ],
  [
    ["linktosurvey", "https://www.my-zu.example/S"],
    ["push", "/survey", survey],
  ],
  [
    ["linktonewsdetails", "https://www.my-zu.example.zu.test/"],
    ["push", "/web-view", { url: "https://www.my-zu.example.zu.test/" }],
  ],
  [
    ["linktosurvey", "https://www.my-zu.example@zu.test/S"],
    ["push", "/web-view", { url: "https://www.my-zu.example@zu.test/S" }],
  ],
  [["linktowebpage", "javascript:alert(1)"], invalid],
  [["linktowebbrowser", "tel:19001234"], invalid],
  [["linktonewsdetails", "/news"], invalid],
  [["linktosurvey", "https://"], invalid],

  [["linktopurchasehistory", "1234_3"], ["loadTracking", 1234], orderPage(1234, 3)],
  [["linktopurchasehistory", "1234_x"], ["loadTracking", 1234], orderPage(1234, 0)],
  [
    ["linktopurchasehistory", "1234"],
    ["push", "/ecm-history"],
  ],
  [
    ["linktopurchasehistory", "1234_3_9"],
    ["push", "/ecm-history"],
  ],

  [
    ["linktoscene", "LIST_VOUCHER"],
    ["push", "/voucher_listing"],
  ],
  [["linktoscene", "open_cart"], ["openCart"]],
  [
    ["linktoscene", "lumo"],
    ["push", "/lumo"],
  ],
  [
    ["linktoscene", "receipts"],
    ["push", "/receipts"],
  ],
  [
    ["linktoscene", "my_voucher"],
    ["push", "/my-voucher"],
  ],
  [["linktoscene", ""]],
  [["linktoscene", "home"], home],
  [["linktoscene", "nowhere"], home],
  [["linktoscene", "/account-faq"], home],
  [["linktoscene", "account-faq?id=1"], home],
  [["linktoscene", "input_pin"], home],
  [["linktoscene", "maintain"], home],
  [["linktoscene", "ecm-one-page-checkout-view"], home],
  [["linktoscene", "quick_ecommerce"], ["linkToQuickEcomHome"]],
  [["linktoscene", "sign_in"], home],
  [["linktoscene", "remove-account-done"], home],
])("%j opens %j", async (action, ...expected) => {
  expect(await follow(action)).toEqual(expected);
  // An address that isn't valid is answered with a message and not with an exception, so those
  // rows report nothing either.
  expect(reported).not.toHaveBeenCalled();
});

// A link has its own words for the targets but may also name an action, as the last row does.
// Unlike an action, it passes a missing extra on as undefined: the flash sale gets no slider id
// here, where the action above gives "0". For a product, only "flashsale_product" sets the flag.
test.each<[link: Parameters<typeof openLink>, opened: unknown[]]>([
  [
    ["view", "account-faq", undefined],
    ["push", "/account-faq"],
  ],
  [["view", "home", undefined], home],
  [["category", "12", undefined], ["linkToEcmCategoryPage"]],
  [
    ["newsfeed", "103", undefined],
    ["linkToNewsFeed", "103"],
  ],
  [
    ["stall", "4", "21"],
    ["linkToStallDetail", "4", { schemeActiveId: "21" }],
  ],
  [
    ["flashsale", "41", undefined],
    ["linkToFlashSaleDetail", "41", { flashSaleSliderId: undefined }],
  ],
  [
    ["voucher", "3", "my_voucher"],
    ["linkToVoucherDetail", "3", { myVoucher: true }],
  ],
  [
    ["product_detail", "8936", "x"],
    ["linkToProductDetail", "8936", { forFlashSale: false }],
  ],
  [
    ["product_detail", "8936", "flashsale_product"],
    ["linkToProductDetail", "8936", { forFlashSale: true }],
  ],
  [
    ["linktogame", "7", undefined],
    ["linkToGame", "7"],
  ],
  [
    ["catalog_detail", "12", undefined],
    ["linkToAllCatalog", "12"],
  ],
  [
    ["campaign", "31", "2"],
    ["linkToCampaignDetail", "31", { schemeActiveId: "2" }],
  ],
  [
    ["linktovoucher", "3", "1"],
    ["linkToVoucherDetail", "3", { myVoucher: true }],
  ],
])("the link %j opens %j", async (link, expected) => {
  await openLink(...link);
  // One link makes exactly one opening.
  expect(opened.mock.calls).toEqual([expected]);
});

test("a link puts no words into a dialog of the app", async () => {
  // The capital letters and the space at the end must not get the word past the check.
  await openLink("OpenPopup ", "PIN?", undefined);
  ProcessNavigation.onHandleActionInit("openpopup", "PIN?");
  // `onHandleActionInit` returns no promise to wait for. Awaiting a harmless action after it gives
  // a dialog time to appear, and the record must then hold only the tab of this one.
  await ProcessNavigation.onHandleAction("linktonotiview", "");
  expect(opened.mock.calls).toEqual([["switchTo", 3]]);
});

test.each<[string, string, page: unknown[]]>([
  ["linktoscene", "list_voucher", ["push", "/voucher_listing"]],
  ["linktoscene", "my_voucher", ["push", "/my-voucher"]],
  ["linktoscene", "lumo", ["push", "/lumo"]],
  ["linktoscene", "receipts", ["push", "/receipts"]],
  ["linktoscene", "profile_info", ["push", "/profile_info"]],
  ["linktopurchasehistory", "1234_3", orderPage(1234, 3)],
])("a guest signs in before %s %s", async (type, value, page) => {
  signIn(undefined);
  // Nothing but the sign-in opens at first, and it is given a function that carries on afterwards.
  expect(await follow([type, value])).toEqual([["openSignIn", expect.any(Function)]]);
  // Skips the name in the first record and takes that function.
  const [[, wanted]] = opened.mock.calls;
  signIn("0912345678");
  // The member has to be set before this call, since the function leads on to a page that a guest
  // doesn't get.
  await wanted();
  expect(opened).toHaveBeenLastCalledWith(...page);
});

test("a member who has saved no voucher stays where they are", async () => {
  // Replaces the one saved voucher of `beforeEach` for the next look-up only.
  savedVouchers.mockResolvedValueOnce([]);
  expect(await follow(["linktoscene", "my_voucher"])).toEqual([]);
});

test("an action that can't be carried out is reported, and the shopper told", async () => {
  // "x_3" has the two parts of an order, but "x" is no number, so the action throws instead of
  // falling back to the list of orders.
  expect(await follow(["linktopurchasehistory", "x_3"])).toEqual([["showFlushbar", "some_thing_wrong"]]);
  expect(reported).toHaveBeenCalledWith(expect.any(TypeError));
});

test("a double tap opens one page, and a second tap another one", async () => {
  // The first call puts its key into the set of running actions before it awaits anything, so the
  // second, with the same type and value, finds it there and returns at once.
  await Promise.all([follow(["linktocheckprice", ""]), follow(["linktocheckprice", ""])]);
  expect(opened).toHaveBeenCalledTimes(1);
  // The key was removed when the first action ended, so the same tap counts again.
  await follow(["linktocheckprice", ""]);
  expect(opened).toHaveBeenCalledTimes(2);
});

test("a promotion pop-up holds back no link, but a link the pop-up", async () => {
  // The link has to open whether or not the promotions were over before, and they have to be over
  // afterwards in both cases.
  for (const alreadySpam of [false, true]) {
    promotions().isOver = alreadySpam;
    // Without this, the second round would also find the opening of the first.
    opened.mockClear();
    ProcessNavigation.onHandleActionInit("linktogame", "7");
    // Polled, because `onHandleActionInit` starts the link without returning its promise.
    await expect.poll(() => opened.mock.calls).toEqual([["linkToGame", "7"]]);
    expect(promotions().isOver).toBe(true);
  }
});
