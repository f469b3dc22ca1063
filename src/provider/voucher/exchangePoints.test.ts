/*
 * Exchanges points for vouchers and checks that nobody pays twice, whatever happens to the answer.
 * An exchange is written down before it is sent. When its answer is lost, the member's vouchers
 * are searched for it, and while that settles nothing it stays open and blocks any further
 * exchange. The tests break the connection, restart the app and change members at different
 * moments, and count the requests that reach the back end.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { lost, TOLD } from "~/core/Answer";
import { provide, read } from "~/core/read";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { GetPointProvider } from "../member/GetPointProvider";
import { exchangePoints } from "./exchangePoints";
import { findExchanged, OpenExchange, type SentExchange } from "./OpenExchange";

const CREATE = "/api/loyalty/exchange-voucher/create-coupon";
const CASH = { campaignId: 501, campaignName: "Cash", point: 20_000, discountAmount: 20_000 };

let points: GetPointProvider;
let ref: string;

// The balance is loaded first, for comparison, and a PIN is verified, since an exchange needs the
// `ref` that this confirmation gives.
beforeEach(async () => {
  await startApp({ member: "0912345678" });
  points = read(GetPointProvider);
  await points.pointResponse.load();
  const answer = await PinRepository.verifyPin("258013", "EXCHANGE");
  ref = "data" in answer ? `${answer.data.ref}` : "";
});

/**
 * Throws rather than giving undefined, so a test that relies on an open exchange fails where it
 * was lost.
 */
function openExchange(): SentExchange {
  const { exchange } = read(OpenExchange);
  if (!exchange) throw new Error("the exchange was forgotten");
  return exchange;
}

test("points become a voucher of the same worth, and the balance falls by them", async () => {
  const before = points.point;
  const answer = await exchangePoints({ ...CASH, ref });
  expect(answer).toMatchObject({ data: { discountAmount: 20_000, tokenInfo: { token: /^ZU/ } } });
  // Polled, because `exchangePoints` starts reloading the balance without waiting for it.
  await expect.poll(() => points.point).toBe(before - 20_000);
  const [{ body }] = await sandbox.requests(CREATE);
  expect(body).toMatchObject({ point: "20000", discountAmount: 20_000, accountId: "100001", ref });
});

// Null with status 200 is an empty history, and the exchange goes on. With 500 nobody knows what
// the member had before, so nothing is sent.
test.each([
  { history: "there is none", statusCode: 200, made: 1 },
  { history: "it failed", statusCode: 500, made: 0 },
])("where the history of vouchers is null since $history, $made exchange is made", async row => {
  const path = "/api/loyalty/exchange-voucher/get-coupon-history";
  await sandbox.fail({ path, body: { message: { data: null, statusCode: row.statusCode } } });
  await exchangePoints({ ...CASH, ref });
  expect(await sandbox.requests(CREATE)).toHaveLength(row.made);
});

test("one confirmation is good for one exchange", async () => {
  await exchangePoints({ ...CASH, ref });
  await points.pointResponse.load();
  const before = points.point;
  // The same `ref` again is refused, and the balance below shows that no points went.
  expect(await exchangePoints({ ...CASH, ref })).toMatchObject({ refusal: { code: 403 } });
  await points.pointResponse.load();
  expect(points.point).toBe(before);
});

test("an exchange whose answer got lost is found among the member's vouchers", async () => {
  // The exchange is carried out and only the answer is dropped, so the search among the vouchers
  // can find it.
  await sandbox.fail({ path: CREATE, drop: "answer" });
  expect(await exchangePoints({ ...CASH, ref })).toMatchObject({ data: { tokenInfo: { token: /^ZU/ } } });
});

test("who tries again after the connection went pays once, also after a restart", async () => {
  const before = points.point;
  const { getCouponMyWallet } = LoyaltyVoucherRepository;
  const wallet = vi.spyOn(LoyaltyVoucherRepository, "getCouponMyWallet");
  // The first look at the wallet works and the next one is lost, so after the dropped answer the
  // search can't tell whether the exchange was made.
  wallet.mockImplementationOnce(getCouponMyWallet).mockResolvedValueOnce(lost());
  await sandbox.fail({ path: CREATE, drop: "answer" });
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost("exchange_unknown"));
  // A new instance knows only what was written down, as after a restart.
  provide(OpenExchange, new OpenExchange());
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost("exchange_unknown"));
  // Two calls, one request: the open exchange stopped the second before it was sent.
  expect(await sandbox.requests(CREATE)).toHaveLength(1);

  const found = await findExchanged(openExchange());
  expect(found).toMatchObject({ campaignId: CASH.campaignId, tokenInfo: { token: /^ZU/ } });
  // It may be used before anybody asks.
  wallet.mockResolvedValueOnce({ data: [] });
  // A voucher that was used has left the wallet, so the history has to be searched as well.
  const history = vi.spyOn(LoyaltyVoucherRepository, "getCouponHistory");
  history.mockResolvedValueOnce({ data: [found as VoucherLoyalty] });
  expect(await findExchanged(openExchange())).toEqual(found);
  await points.pointResponse.load();
  expect(points.point).toBe(before - 20_000);
});

test("who comes back after another member has used the phone pays once", async () => {
  await sandbox.fail({ path: CREATE, status: 500 });
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost("exchange_unknown"));
  const open = openExchange();
  // The open exchange belongs to the first member. The second isn't held up by it: the request
  // goes out and is refused, having no `ref`, and leaves nothing open.
  await startApp({ member: "0987654321" });
  expect(await exchangePoints(CASH)).toHaveProperty("refusal");
  expect(read(OpenExchange).exchange).toBeUndefined();

  await startApp({ member: "0912345678" });
  // What was written down is read asynchronously; before that the exchange would seem to be
  // missing.
  await read(OpenExchange).loaded;
  expect(openExchange()).toEqual(open);
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost("exchange_unknown"));
});

test("an exchange that is under way while another member signs in is known to who has paid for it", async () => {
  await sandbox.fail({ path: CREATE, delay: 100 });
  const paying = exchangePoints({ ...CASH, ref });
  // The member may change only once the request is out. Any earlier, `exchangePoints` would stop
  // before sending, and nothing would have been paid.
  await expect.poll(() => sandbox.requests(CREATE)).toHaveLength(1);
  await startApp({ member: "0987654321" });
  // The second member gets neither the voucher nor the open exchange of the first.
  expect([await paying, read(OpenExchange).exchange]).toEqual([TOLD, undefined]);

  await startApp({ member: "0912345678" });
  await read(OpenExchange).loaded;
  expect(await findExchanged(openExchange())).toMatchObject({ campaignId: CASH.campaignId });
});

test("an exchange that can't be found counts as not done only when it can't be under way any more", async () => {
  await sandbox.fail({ path: CREATE, status: 500 });
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost("exchange_unknown"));
  const sent = openExchange();
  // Undefined means that it isn't known yet, false that the exchange wasn't made. The same
  // exchange gives the one when just sent and the other when its `sentAt` lies 300,000 further
  // back.
  expect(await findExchanged(sent)).toBeUndefined();
  expect(await findExchanged({ ...sent, sentAt: sent.sentAt - 300_000 })).toBe(false);
});

test("an exchange that is done stays one, though its voucher can't be read", async () => {
  const message = { data: "?", succeeded: true, error: null };
  await sandbox.fail({ path: CREATE, body: { status: "success", message } });
  // Null stands for a voucher that couldn't be read. It isn't a lost answer, so the exchange is
  // settled and doesn't block the next one.
  expect(await exchangePoints({ ...CASH, ref })).toEqual({ data: null });
});
