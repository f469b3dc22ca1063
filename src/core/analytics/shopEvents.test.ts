/*
 * Checks, service by service, what goes out when a shopper views, adds, removes, searches and
 * orders. A test calls appAnalytics as a page would, waits until the mocked services or the
 * stubbed fetch have been called, and compares names, values and order. The products, the
 * categories and the cart are fixed below, and the expected values are built from them. Tests
 * change shared objects such as GlobalConfig and shopOfEvents, so these are set anew before each
 * one.
 */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { AppInfo } from "~/model/start/AppInfo";

// Vitest runs this before the imports, so the two variables are there for a module that reads them
// while it loads. Set in beforeAll, they would come too late for such a module.
vi.hoisted(() => {
  vi.stubEnv("VITE_GRAPH_ENDPOINT", "https://graph.test");
  vi.stubEnv("VITE_FACEBOOK_APP_ID", "42");
});

import { tell } from "~/platform/__mocks__/service";
import { advertisingId } from "~/platform/advertisingId";
import { GlobalConfig } from "../GlobalConfig";
import { appAnalytics } from "./AppAnalytics";
import { shopOfEvents } from "./shopOfEvents";

/**
 * The parameters are unused, but their types let the Graph test take url and request out of the
 * recorded calls.
 */
const graph = vi.fn(async (..._: [url: string, request: RequestInit]) => Response.json({ success: true }));
// Requests end here and don't reach the network.
vi.stubGlobal("fetch", graph);

/**
 * Only the fields that events need are filled in, hence the cast. The count of 5 differs from the
 * quantities 1 and 3 used in the tests, so a mix-up of them shows.
 */
const milk = {
  id: 7,
  barcode: "893007",
  name: "Sữa tươi",
  price: 25000,
  count: 5,
  listCategory: [12, 40, 9],
  dynamicLink: "https://go.zu.test/7",
} as ECMProduct;
/**
 * The empty cases: no category, no link, and a count of 1.
 */
const rice = {
  ...milk,
  id: 8,
  barcode: "893008",
  name: "Gạo",
  price: 90000,
  count: 1,
  listCategory: [],
  dynamicLink: "",
};
/**
 * Listed in another order than milk's ids, and without its 9. The expected chain therefore shows
 * that names follow the product's own order, 12 before 40, and that an id without a category is
 * left out.
 */
const categories = [
  { referenceId: 40, name: "Sữa" },
  { referenceId: 12, name: "Thực phẩm" },
];

const VND = "VND";
const chain = "Thực phẩm,Sữa";
/**
 * Content names products by barcode, with the quantity in the cart, not the quantity just added.
 */
const milkInCart = [{ id: "893007", quantity: 5 }];
const bothInCart = [...milkInCart, { id: "893008", quantity: 1 }];
/**
 * The item in the newer analytics events. Its id is text, though the product's is a number.
 */
const milkItem = { item_id: "7", item_name: "Sữa tươi", item_category: chain, price: 25000 };
/**
 * The same item with the older field names, as the stall events and the older attribution events
 * use them.
 */
const oldMilk = { itemId: "7", itemName: "Sữa tươi", itemCategory: chain, price: 25000 };
/**
 * Three pieces at 25000 make the value of 75000; the price stays that of one piece.
 */
const oldMilkLine = { ...oldMilk, quantity: 3, value: 75000, currency: VND };
/**
 * The ids keep the 9 that has no name, so category and category_id can differ in length.
 */
const milkProperties = {
  product_name: "Sữa tươi",
  product_id: 7,
  category: chain,
  category_id: [12, 40, 9],
  product_url: "https://go.zu.test/7",
};
/**
 * Items of a whole cart carry the barcode as item_id, whereas the item of a single product carries
 * the id.
 */
const cartItems = [
  { item_id: "893007", item_name: "Sữa tươi", item_category: chain, price: 25000, quantity: 5 },
  { item_id: "893008", item_name: "Gạo", item_category: "", price: 90000, quantity: 1 },
];
/**
 * The total quantity counts pieces, not lines: 5 of milk and 1 of rice make 6.
 */
const cartProperties = { total_quantity: 6, product_name: ["Sữa tươi", "Gạo"], product_id: [7, 8] };
/**
 * Rice has no link. The order events tell that as an empty string and the start of the checkout as
 * null, so that row overrides product_url.
 */
const paidCart = { ...cartProperties, product_url: ["https://go.zu.test/7", ""] };

// The first event would load it, which takes its time on a busy machine.
beforeAll(() => import("./shopEventsKit"));

// These objects are shared by the modules under test, so a switch or a failing loader set by one
// test would otherwise reach the next. The total is not the 215000 that the lines add up to (5 ×
// 25000 + 90000), so an expected 200000 shows that the given total is sent rather than a computed
// one.
beforeEach(() => {
  GlobalConfig.appInfo = undefined;
  advertisingId.value = undefined;
  shopOfEvents.categories = async () => categories;
  shopOfEvents.cart = () => ({ lines: [milk, rice], total: 200000 });
  shopOfEvents.countInCart = () => 5;
});

/** What the services were told, in order, as "service name" with the values. */
async function toldAfter(log: () => void): Promise<unknown[]> {
  // Returns before anything is sent, since the events' code is imported first. Hence the polling.
  log();
  // The services are told in one go, once the event's code and the categories are there.
  await expect.poll(() => tell).toHaveBeenCalled();
  // The services keep their values under different keys, so the first one present is taken. An
  // event without values gives undefined.
  return tell.mock.calls.map(([service, , it]) => [
    `${service} ${it.name}`,
    it.parameters ?? it.values ?? it.properties,
  ]);
}

// A row holds the title, the call, and the complete list of events in the order they are sent. In
// the second row the product itself says 1 while countInCart says 5: the expected content of 5
// shows that the cart is asked, and the 3 appears only as the quantity added.
test.each<[string, () => void, unknown[]]>([
  [
    "opening a product",
    () => appAnalytics.logOrderOnlineViewItem(milk),
    [
      [
        "attribution af_content_view",
        {
          af_price: 25000,
          af_content: [{ id: "893007", quantity: 1 }],
          af_content_id: "7",
          af_content_type: "product",
          af_currency: VND,
        },
      ],
      ["engagement Product Viewed", milkProperties],
      ["analytics view_item", { items: [milkItem], value: 25000, currency: VND }],
    ],
  ],
  [
    "adding three to the two in the cart",
    () => appAnalytics.logOrderOnlineAddToCart({ ...milk, count: 1 }, 3),
    [
      [
        "attribution af_add_to_cart",
        {
          af_price: 25000,
          af_content: milkInCart,
          af_content_id: "7",
          af_content_type: "product",
          af_currency: VND,
          af_quantity: 3,
        },
      ],
      ["engagement Add To Cart", milkProperties],
      ["analytics add_to_cart", { items: [{ ...milkItem, quantity: 3 }], value: 75000, currency: VND }],
    ],
  ],
  [
    "removing a product",
    () => appAnalytics.logOrderOnlineRemoveFromCart(milk),
    [
      ["attribution remove_from_cart", { af_content_id: "7", af_content_type: chain }],
      ["engagement Removed From Cart", milkProperties],
      ["analytics remove_from_cart", { items: [{ ...milkItem, quantity: 1 }], value: 25000, currency: VND }],
    ],
  ],
  [
    "the heart",
    () => appAnalytics.moEngageEventAddToWishList(milk),
    [["engagement Add To Wishlist", milkProperties]],
  ],
  [
    "the heart of what is in one category",
    () => appAnalytics.moEngageEventAddToWishList({ ...milk, category: 40, listCategory: [] }),
    [["engagement Add To Wishlist", { ...milkProperties, category: "Sữa", category_id: [40] }]],
  ],
  [
    "opening a stall's product",
    () => appAnalytics.logEventOpenProductStall("Landing_Product_click", milk),
    [
      ["analytics Landing_Product_click", oldMilk],
      [
        "attribution Landing_Product_click",
        { af_price: 25000, af_content_id: 7, af_content_type: chain, af_currency: VND },
      ],
    ],
  ],
  [
    "adding a stall's product",
    () => appAnalytics.logEventAddToCartStall("Landing_Product_AddToCart", milk, 3),
    [
      ["analytics Landing_Product_AddToCart", oldMilkLine],
      [
        "attribution Landing_Product_AddToCart",
        {
          af_price: 25000,
          af_content_id: "7",
          af_content_type: chain,
          af_currency: VND,
          af_quantity: 3,
        },
      ],
    ],
  ],
  [
    "a category",
    () => appAnalytics.logOrderOnlineViewCategory("Sữa"),
    [
      ["attribution view_category", { itemCategory: "Sữa" }],
      ["attribution af_list_view", { af_content_type: "Sữa" }],
      ["analytics view_item_list", { item_list_name: "Sữa" }],
    ],
  ],
  [
    "a search",
    () => appAnalytics.logSearchEcommerce("sữa"),
    [
      ["attribution af_search", { af_search_string: "sữa" }],
      ["engagement Search Attempt", { keyword: "sữa" }],
    ],
  ],
  [
    "going to the checkout",
    () => appAnalytics.logOrderOnlineBeginCheckout([milk, rice], 2, 200000),
    [
      ["attribution begin_checkout", { action: "click_order_now_button" }],
      [
        "attribution af_initiated_checkout",
        {
          af_price: 200000,
          af_content_id: [7, 8],
          af_content_type: [chain, ""],
          af_currency: VND,
          af_quantity: 2,
        },
      ],
      ["analytics begin_checkout", { items: cartItems, value: 200000, currency: VND }],
      ["engagement Checkout Started", { ...cartProperties, product_url: ["https://go.zu.test/7", null] }],
    ],
  ],
  [
    "choosing how to pay",
    () => appAnalytics.firebaseLogPaymentInfo("momo"),
    [
      [
        "analytics add_payment_info",
        {
          items: cartItems.map(({ item_category, ...item }) => item),
          payment_type: "momo",
          value: 200000,
          currency: VND,
        },
      ],
    ],
  ],
  [
    "sending the order",
    () => appAnalytics.logOnCheckout("cod", [milk, rice]),
    [
      ["analytics ecommerce_submit", undefined],
      ["attribution ecommerce_submit", undefined],
      ["engagement Purchase", { ...paidCart, payment_type: "cod" }],
    ],
  ],
  [
    "an order",
    () =>
      appAnalytics.logOrderOnlineEcommercePurchase([milk, rice], "Vemo Thăng Long & Co!", "901", 200000, {
        paymentType: "vnpay",
      }),
    [
      [
        "attribution af_purchase",
        {
          af_revenue: 200000,
          af_price: 200000,
          af_content: bothInCart,
          af_content_id: [7, 8],
          af_content_type: "product",
          af_currency: VND,
          af_quantity: [5, 1],
          af_order_id: "901",
          af_receipt_id: "901",
        },
      ],
      ["engagement Purchase Completed", { ...paidCart, payment_type: "vnpay" }],
      ["attribution af_purchase_on_Vemo_Thang_Long__Co", undefined],
      ["analytics purchase", { items: cartItems, transaction_id: "901", value: 200000, currency: VND }],
    ],
  ],
])("%s is told to each service in its own words", async (_, log, events) => {
  // Compares the whole list, so an extra, a lost or a reordered event fails as well.
  expect(await toldAfter(log)).toEqual(events);
});

// A row holds the title, the call, the older event, and those values of the newer event that the
// switches change.
test.each<[string, () => void, [string, object], object]>([
  [
    "opening a product",
    () => appAnalytics.logOrderOnlineViewItem(milk),
    ["attribution view_item", oldMilk],
    { af_content: '[{"id":"893007","quantity":1}]', af_content_id: "893007", af_content_type: chain },
  ],
  [
    "adding to the cart",
    () => appAnalytics.logOrderOnlineAddToCart(milk, 3),
    ["attribution add_to_cart", oldMilkLine],
    { af_content: JSON.stringify(milkInCart), af_content_id: "893007", af_content_type: chain },
  ],
  [
    "an order",
    () => appAnalytics.logOrderOnlineEcommercePurchase([milk, rice], "Zu!", "901", 200000),
    ["attribution e_commerce_purchase", { transactionId: "901", value: 200000, currency: VND }],
    {
      af_content: JSON.stringify(bothInCart),
      af_content_id: ["893007", "893008"],
      af_content_type: [chain, ""],
    },
  ],
])("the configuration adds an older event to %s, and changes the newer one", async (_, log, older, newer) => {
  // With these on, the content goes out as JSON text, products are named by barcode, and the
  // content type is the category chain instead of "product". The first switch adds the older
  // event.
  const switches = { legacyAppsflyerTracking: 1, afEncode: 1, afUsingBarcode: 1, afContentType: 1 };
  GlobalConfig.appInfo = switches as AppInfo;
  // The older event must come first and the newer attribution event right after it; later events
  // are ignored here.
  const [first, [, values]] = (await toldAfter(log)) as [string, object][];
  expect(first).toEqual(older);
  // Matches only the keys listed in the row. The others are compared in full by the tests above,
  // with the switches off.
  expect(values).toMatchObject(newer);
});

// A row holds the call, the advertising id, and the expected name, content and value. The first
// row has no id, which must go out as null. In the second the content tells the 5 in the cart,
// while the value covers the 3 added: 3 × 25000 = 75000.
test.each([
  [
    () => appAnalytics.logOrderOnlineViewItem(milk),
    undefined,
    ["fb_mobile_content_view", '[{"id":"893007","quantity":1}]', 25000],
  ],
  [
    () => appAnalytics.logOrderOnlineAddToCart(milk, 3),
    "phone-1",
    ["fb_mobile_add_to_cart", JSON.stringify(milkInCart), 75000],
  ],
  [
    () => appAnalytics.logOrderOnlineEcommercePurchase([milk, rice], "Zu!", "901", 200000),
    "phone-1",
    ["fb_mobile_purchase", JSON.stringify(bothInCart), 200000],
  ],
])("the Graph API is told of %s", async (log, id, [_eventName, fb_content, _valueToSum]) => {
  advertisingId.value = id;
  log();
  // The request waits for an idle moment after the code has loaded, so it can't be expected right
  // after the call.
  await expect.poll(() => graph).toHaveBeenCalledOnce();
  const [[url, { method, headers, body }]] = graph.mock.calls;
  expect([method, url]).toEqual(["POST", "https://graph.test/v13.0/42/activities"]);
  expect(headers).toEqual({ accept: "application/json", "Content-Type": "application/json" });
  // The body is parsed once, and fb_content must still be text after that: the content is encoded
  // on its own, inside the encoded body.
  expect(JSON.parse(`${body}`)).toEqual({
    event: "CUSTOM_APP_EVENTS",
    advertiser_id: id ?? null,
    advertiser_tracking_enabled: 1,
    application_tracking_enabled: 1,
    custom_events: [{ _eventName, fb_content, fb_content_type: "product", _valueToSum, fb_currency: VND }],
  });
});

// The kit awaits the categories before it sends, so a failure that got through would lose the
// event for all services.
test("without the categories an event goes out all the same", async () => {
  shopOfEvents.categories = () => Promise.reject(new Error("offline"));
  const told = await toldAfter(() => appAnalytics.logOrderOnlineRemoveFromCart(milk));
  // The category is then empty text; the rest of the event is unchanged.
  expect(told[0]).toEqual(["attribution remove_from_cart", { af_content_id: "7", af_content_type: "" }]);
});
