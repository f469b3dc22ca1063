import { expect, onTestFinished, test, vi } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readVoucherItem } from "./VoucherItem";
import { readVoucherLoyalty } from "./VoucherLoyalty";
import { checkEqual, expiryOf, isOver, isUsed, isUsedUp, valueText } from "./voucherFacts";

const read = (json: object) => readVoucherLoyalty(new JsonReader(json));

test.each([
  [{ campaignId: 7, funders: ["ZU"], discountAmount: 30_000 }, "FunderZuLoyalty", "30000"],
  [{ campaignId: 7, funders: ["ABC"], discountAmount: 30_000 }, "Loyalty", "30000"],
  [{ type: 1, percent: 15 }, "Voucher", "15%"],
  [{ type: 1, discount: 20_000 }, "Voucher", "20000"],
  [{ type: 2, discountAmount: 50_000 }, "PMH", "50000"],
  [{ type: 3, discount: 15_000, percent: 10 }, "Delivery", "15000"],
  [{ discount: 15_000 }, "Delivery", "15000"],
])("%o is a voucher of the type %s, worth %s", (json, type, value) => {
  const voucher = read(json);
  expect([voucher.vouchersType, valueText(voucher)]).toEqual([type, value]);
});

test("dates stand as the back end wrote them; a token has its own", () => {
  const voucher = read({ endDate: "2026-06-30T23:59:59+07:00" });
  expect(expiryOf(voucher)).toBe("2026-06-30 23:59:59");
  const exchanged = read({
    campaignId: 7,
    endDate: "2026-06-30T23:59:59+07:00",
    tokenInfo: { validTo: "2026-05-01T00:00:00+07:00" },
  });
  expect(expiryOf(exchanged)).toBe("2026-05-01 00:00:00");
});

test("a picture's path is cleaned and gets its host; without one there is no address", () => {
  expect(read({ thumbnail: " /img/a b%.png " }).thumbnail).toBe("https://zu.test/img/ab.png");
  expect(read({}).thumbnail).toBe("");
});

test("a gift voucher is used up by its own limit", () => {
  expect(isUsedUp(read({ type: 2, used: 3, limitPmh: 3, limitVoucher: 9 }))).toBe(true);
  expect(isUsedUp(read({ type: 1, used: 3, limitPmh: 3, limitVoucher: 9 }))).toBe(false);
  expect(isUsedUp(read({ type: 2, limitPmh: "" }))).toBe(true);
});

test.each([
  [{ type: 1, used: 1, limitVoucher: 1 }, true],
  [{ type: 1, used: 1, limitVoucher: 2 }, false],
  [{ type: 1, out_of_publish: 1 }, false],
  [{ campaignId: 7, tokenInfo: { status: "USED" } }, true],
  [{ campaignId: 7, tokenInfo: { status: "EXPIRED" } }, false],
])("of the voucher %o the history says that it was used: %s", (json, outcome) => {
  expect(isUsed(read(json))).toBe(outcome);
});

test.each([
  ["2026-06-30 23:59:59", false],
  ["2026-06-30 23:59:58", true],
  ["2026-06-30 00:00:00", false],
  ["2026-06-30", false],
  ["2026-06-29T00:00:00", true],
  [undefined, false],
])(
  "by the stores' clocks a voucher that ends at %s is over in the last second of June: %s",
  (endDate, over) => {
    vi.useFakeTimers({ now: new Date("2026-06-30T23:59:59+07:00") });
    onTestFinished(() => void vi.useRealTimers());
    expect(isOver(read({ endDate }))).toBe(over);
  },
);

test("two vouchers for points are the same when their codes are", () => {
  const of = (token: string) => read({ campaignId: 7, discountAmount: 1, tokenInfo: { token } });
  expect(checkEqual(of("A"), of("A"))).toBe(true);
  expect(checkEqual(of("A"), of("B"))).toBe(false);
});

test("the shop's service has other names and defaults", () => {
  const json = { type: 2, startDate: { date: "2026-01-01 00:00:00" }, vll_code: "893", display: "0" };
  expect(readVoucherItem(new JsonReader(json))).toMatchObject({
    startDate: "2026-01-01 00:00:00",
    vllCode: "893",
    display: 0,
    disabled: 1,
  });
});
