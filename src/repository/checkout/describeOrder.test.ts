/*
 * Checks the body that `describeOrder` makes of an order for the back end. Each test starts from
 * the same plain order without lines, and spreads its own changes over a copy. Lines are made from
 * JSON by the reader that the cart uses, so they have the shape that real ones have.
 */
import { createHmac } from "node:crypto";
import { beforeEach, expect, test } from "vitest";
import { currentStore } from "~/core/currentStore";
import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { readCartLine } from "~/model/product/ECMProduct";
import { startApp } from "~/testing/startApp";
import { describeOrder, type Order } from "./describeOrder";

const line = (json: object) =>
  readCartLine(new JsonReader({ id: 7, barcode: "7", name: "", price: 10_000, ...json }));
/**
 * `numGif` is how many gifts come with the line; `list` holds those to choose from.
 */
const gift = (list: object[], numGif = 2) => ({ gift: { title: "", numGif, list } });

let order: Order;

beforeEach(async () => {
  // Has to come first, since the order takes its store from the running app.
  await startApp({ store: 1 });
  order = {
    buyer: { firstName: "An", lastName: "", phone: "0912345678" },
    store: currentStore.getCurrentStore(),
    notes: "abc",
    delivery: { id: 1, type: 1, fee: undefined },
    day: "2026-12-31",
    slotId: 3,
    distance: 1800,
    fee: 15_000,
    lines: [],
    vouchers: [],
    pwpLevelId: 2,
    paymentId: 1,
    bankCode: "",
    points: 0,
  };
});

test("names who there is, and leaves out what says nothing", () => {
  const body = describeOrder(order);
  // `idLevel` is null although the order has level 2, because no line is an offer of that level;
  // the next test has one and gets 2. The day is turned round, from "2026-12-31" to "31-12-2026".
  expect(body).toMatchObject({
    customer_name: "An",
    address: null,
    lat: null,
    delivery_date: "31-12-2026",
    idLevel: null,
    type: 0,
    distance_fee: 15_000,
  });
  // These keys must be absent altogether, unlike `address` and `lat`, which are sent as null.
  for (const key of ["notes", "listVoucher", "loyaltyPoint", "signature", "ref", "fee_1h"])
    expect(body).not.toHaveProperty(key);
});

test("each type of line has its place, and nothing that was ordered gets lost", () => {
  // All five lines share the id and barcode 7, so one that lands in the wrong place shows. Types 0
  // and 3 are added up: 2 + 1 = 3. The voucher's 10,001 is odd so that sharing it by 2 units needs
  // rounding: 5000.5 becomes 5001, which leaves a price of 4999.
  const lines = [
    line({
      type: 0,
      count: 2,
      price_voucher: 10_001,
      ...gift([{ id: 71, price: 500, count: 1 }, { id: 72 }]),
    }),
    // The fast delivery's own line of the same product.
    line({ type: 3, count: 1 }),
    line({ type: 1, count: 3, schemeId: 44, ...gift([{ id: 73, price: 0 }]) }),
    line({ type: 2, count: 1, price: 6000 }),
    line({ type: 6, count: 4 }),
  ];
  expect(describeOrder({ ...order, lines })).toMatchObject({
    items: { 7: 3 },
    itemsFs_quanlity: { 7: 3 },
    itemsFs_schemeId: { 7: 44 },
    itemsPwp: { 7: 1 },
    itemsPwp_price: { 7: 6000 },
    itemsMp_quanlity: { 7: 4 },
    items_gift: { 71: 1 },
    items_price_gift: { 71: 500 },
    // The only gift comes by itself.
    itemsFs_gift: { 73: 2 },
    idLevel: 2,
  });
  // What a voucher takes off is shared by the units.
  expect(describeOrder({ ...order, lines: [lines[0]] })).toMatchObject({ items_price: { 7: 10_000 - 5001 } });
});

test("points are signed together with their confirmation and the store", () => {
  const { signature, ...body } = describeOrder({ ...order, points: 1500, pointRef: "R" });
  // The signature covers this very text, so the order of the keys and the store's id as text both
  // count; another spelling of the same values gives another signature.
  const signed = '{"ref":"R","points":1500,"storeId":"1101"}';
  expect(signature).toBe(createHmac("sha256", settings.appKey).update(signed).digest("hex"));
  expect(body).toMatchObject({ loyaltyPoint: 1500, ref: "R" });
});

test("within the hour the order has both fees and the window", () => {
  // The two fees differ, 15,000 and 9000, so that a mix-up shows. Delivery type 99 becomes 1 in
  // the body, whereas type 1 became 0 in the first test.
  const instant = { fee1h: 15_000, window: "10:40-10:55_31.12.2026" };
  expect(
    describeOrder({ ...order, delivery: { id: 9, type: 99, fee: undefined }, fee: 9000, instant }),
  ).toMatchObject({
    type: 1,
    fee_1h: 15_000,
    distance_fee: 9000,
    delivery_time1h: instant.window,
  });
});
