/*
 * Follows links by id against a sandboxed back end and checks where each one ends: on a page, at a
 * message or nowhere. Pages, dialogs, snack bars and tab switches all report to the one mock led,
 * so a test reads the outcome from its calls. The table lookUps feeds two tests, one for ids that
 * are found or missing and one for a back end that fails. The rest covers shoppers who leave
 * early, a change of store, and the distance to the store for the fast delivery.
 */
import { runInAction } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

vi.mock("~/ui/dialog/ask", () => ({ ask: led }));
vi.mock("~/ui/dialog/customGeneralDialog", () => ({ customGeneralDialog: led }));
vi.mock("~/platform/settingsPage", () => ({ hasAppSettings: () => true }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar: led } }));
// The tests steer this through phone.position: undefined means that the shopper doesn't allow the
// location, while the service itself stays on.
vi.mock("~/platform/location", () => ({
  locationServiceOn: async () => true,
  allowLocation: async () => phone.position !== undefined,
  currentPosition: async () => phone.position,
}));
/**
 * The vi.mock factories run before the imports below, so what they use has to be hoisted along
 * with them.
 */
const { led, phone } = vi.hoisted(() => ({
  /** Told of the page, the message or the tab that a look-up leads to. */
  led: vi.fn(),
  phone: { position: undefined as unknown },
}));

import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { appTranslations } from "~/locale/AppTranslations";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ListStore } from "~/provider/store/ListStore";
import { connect } from "~/testing/connect";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { linkToCampaignDetail } from "../campaign/linkToCampaignDetail";
import { linkToFlashSaleDetail } from "../flash-sale/linkToFlashSaleDetail";
import { linkToCatalog } from "../leaflet/linkToCatalog";
import { linkToNewsFeed } from "../newsfeed/linkToNewsFeed";
import { linkToProductDetail } from "../product/linkToProductDetail";
import {
  linkToQuickEcomCate,
  linkToQuickEcomHome,
  linkToQuickEcomStall,
} from "../quick-commerce/linkToQuickEcom";
import { linkToStallDetail } from "../stall/linkToStallDetail";
import { linkToVoucherDetail } from "../voucher/linkToVoucherDetail";

const STORE_WITHOUT_SHOP = 9;
const STORE = { id: 10, latitude: 10.8017, longitude: 106.6183 };

// Pages are reported but not put on the stack. What a look-up itself puts there, such as its
// loading dialog, still shows up in the check after each test.
vi.spyOn(navigator, "push").mockImplementation(led);
vi.spyOn(navigator, "pushView").mockImplementation(led);

beforeEach(async () => {
  await startApp({ store: STORE.id });
  vi.spyOn(read(NavigationProvider), "switchTo").mockImplementation(led);
});

// Whatever comes of it, the loading dialog is gone.
afterEach(() => expect(navigator.stack).toEqual([]));

const scheme = { schemeActiveId: " 21" };
/**
 * Each row holds a name, the link to follow, an id that exists, the call expected when it is
 * found, and the call expected when it isn't. The scheme " 21" has a leading space on purpose: the
 * stall and the campaign must still get the number 21.
 */
const lookUps: [string, (id: string) => Promise<unknown>, string, unknown[], unknown[]][] = [
  [
    "a product",
    id => linkToProductDetail(id),
    "8936000011017",
    ["/ecm-product-detail", { product: { name: "Táo Fuji 1 kg", price: 69_000, listCategory: [1, 11] } }],
    ["error_products_not_found"],
  ],
  [
    "a voucher",
    id => linkToVoucherDetail(id),
    "3",
    ["/voucher_details", { voucher: { id: 3 } }],
    ["e_voucher_not_found"],
  ],
  [
    "a stall",
    id => linkToStallDetail(id, scheme),
    "1",
    ["/stall_detail_view", { stall: { id: 1 }, schemeActiveId: 21 }],
    ["campaign_not_found"],
  ],
  [
    "a flash sale",
    id => linkToFlashSaleDetail(id),
    "41",
    ["/flash_sale_detail_view", { flashSaleItem: { id: 41 }, flashSaleSliderId: 0 }],
    ["campaign_not_found"],
  ],
  [
    "a sticky campaign",
    id => linkToCampaignDetail(id, scheme),
    "21",
    ["/campaign_detail_view", { campaign: { id: 21 }, schemeActiveId: 21 }],
    ["campaign_not_found"],
  ],
  [
    "another campaign",
    id => linkToCampaignDetail(id, { schemeActiveId: "" }),
    "31",
    ["/campaign_detail_view", { campaign: { id: 31 }, schemeActiveId: 0 }],
    ["campaign_not_found"],
  ],
  [
    "a catalogue",
    linkToCatalog,
    "15",
    ["/catalog-detail-view", { catalog: { id: 15 } }],
    ["Catalog not found"],
  ],
  [
    "an article",
    linkToNewsFeed,
    "103",
    [
      {
        props: {
          buName: "Vemo",
          item: { id: 103, articleUrl: "https://zu.test/files/site/articles/103" },
        },
      },
    ],
    ["empty_content"],
  ],
  [
    "a category of the fast delivery",
    linkToQuickEcomCate,
    "21",
    ["/quick_ecommerce_cate_detail", { category: { id: 21 } }],
    ["e_category_not_found"],
  ],
  [
    "a counter of the fast delivery",
    linkToQuickEcomStall,
    "2",
    ["/qe_stall_detail_view", { stall: { id: 2 } }],
    ["campaign_not_found"],
  ],
];

test.each(lookUps)("%s is found, and no other id leads to it", async (_, follow, id, page, otherwise) => {
  await follow(id);
  // toMatchObject lets the found record have more fields than the row names, but the number of
  // arguments must agree.
  expect(led.mock.lastCall).toMatchObject(page);
  // The id 999 is well formed but belongs to nothing here; the others are empty, zero, a fraction
  // and a word. All must end at the same message.
  for (const wrongId of ["999", "", "0", "1.5", "abc"]) {
    await follow(wrongId);
    // The id is compared along with the call, so that a failure shows which one went wrong.
    expect([wrongId, led.mock.lastCall]).toEqual([wrongId, otherwise]);
  }
});

const busy = { path: "/", body: "<html>busy</html>", times: 0 };
const broken = { path: "/", status: 500, body: { status: "error", message: "database" }, times: 0 };

// lookUp tells the two cases apart: null means that there is no such thing, undefined that the
// search failed. A failure must therefore give the general message, exactly once, and not the
// row's own "not found".
test.each(lookUps)("%s isn't called missing while the back end fails", async (_, follow, id) => {
  for (const fault of [busy, broken]) {
    led.mockClear();
    await sandbox.heal();
    await sandbox.fail(fault);
    await follow(id);
    expect(led.mock.calls).toEqual([["some_thing_wrong"]]);
  }
});

test("who doesn't wait for an answer, or goes on meanwhile, stays where they are", async () => {
  led.mockClear();
  // The answer takes 300 ms, which leaves time to go elsewhere while the look-up still waits.
  await sandbox.fail({ path: "/api/order2/product-detail", delay: 300, times: 0 });
  const goOn: (() => unknown)[] = [
    () => navigator.back(),
    () => void navigator.replaceAll("/home"),
    () => linkToCatalog("999"),
  ];
  // In each round the shopper leaves before the product is there: by going back, by a new page or
  // by another link. lookUp then returns undefined without a message, so the product link neither
  // opens a page nor complains.
  for (const leave of goOn) {
    const link = linkToProductDetail("8936000011017");
    await leave();
    await link;
  }
  // This outlasts the 300 ms delay, so that a late answer would still be noticed. The one call
  // that remains comes from the catalogue link.
  await new Promise(resolve => setTimeout(resolve, 400));
  expect(led.mock.calls).toEqual([["Catalog not found"]]);
  // replaceAll isn't mocked and leaves its page behind, which the check after each test would
  // otherwise find.
  runInAction(() => {
    navigator.entries = [];
  });
});

test("a stall that was opened in one store isn't there in the next", async () => {
  await linkToStallDetail("1");
  // The same id was found a moment ago in store 10. What is remembered from there must not answer
  // for store 9.
  await read(ListStore).saveStoreID(STORE_WITHOUT_SHOP);
  await linkToStallDetail("1");
  await read(ListStore).saveStoreID(STORE.id);
  expect(led.mock.lastCall).toEqual(["campaign_not_found"]);
});

test("at a garbled scheme nothing opens", async () => {
  // An empty scheme counts as 0, as the row "another campaign" shows, but a word in its place
  // makes the link reject before anything is shown.
  await expect(linkToStallDetail("1", { schemeActiveId: "first" })).rejects.toThrow(TypeError);
  expect(led).not.toHaveBeenCalled();
});

/** A kilometre is so many degrees of latitude. */
const KM = 1 / 111.195;
const title = "attention";

test.each([
  ["near the store", 3, "/quick_ecommerce"],
  ["too far away", 12.34, { title, message: "Not to Zu! Tân Phú (12.3 km)", button: "OK" }],
  [
    "somewhere",
    undefined,
    { title, message: "How far is Zu! Tân Phú?", answers: { cancel: "OK", open: "Open settings" } },
  ],
])("the fast delivery for a shopper %s", async (_, km, expected) => {
  // In these texts {0} is the store and {1} the distance in brackets, so the second becomes "Not
  // to Zu! Tân Phú (12.3 km)".
  appTranslations.localisedValues = {
    warning_link_to_quick_ecommerce_1: "How far is {0}?",
    warning_link_to_quick_ecommerce_2: "Not to {0} {1}",
  };
  // The shopper is put due north of the store: 3 km are 3 / 111.195, or about 0.027 degrees, which
  // gives a latitude of about 10.8287. With no distance the position is undefined, and the
  // location counts as not allowed.
  phone.position = km && { latitude: STORE.latitude + km * KM, longitude: STORE.longitude };
  await linkToQuickEcomHome();
  expect(led.mock.lastCall).toEqual([expected]);
  // The delivery hours count as loaded only where the page opens, not where a dialog stops the
  // shopper.
  expect(read(ECMTimeProvider).hourDeliveryInf.isLoadFinish).toBe(expected === "/quick_ecommerce");
});

test("a store that doesn't sell online has no fast delivery, not even for who stands in it", async () => {
  await read(ListStore).saveStoreID(STORE_WITHOUT_SHOP);
  const { lat: latitude, lng: longitude } = currentStore.getCurrentStore();
  phone.position = { latitude, longitude };
  await linkToQuickEcomHome();
  expect(led.mock.lastCall).toEqual(["/quick_ecommerce"]);
});

test("without a connection, a look-up that fails says so", async () => {
  await sandbox.fail({ path: "/api", drop: true, times: 0 });
  // Being offline has a message of its own, which takes the place of the general
  // "some_thing_wrong".
  await connect("Offline");
  await linkToQuickEcomCate("21");
  expect(led.mock.lastCall).toEqual(["home_banner_offline_desc"]);
});
