import { beforeEach, expect, test, vi } from "vitest";
import { lost } from "~/core/Answer";
import { read } from "~/core/read";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { GetPointProvider } from "../member/GetPointProvider";
import { exchangePoints } from "./exchangePoints";

const CREATE = "/api/loyalty/exchange-voucher/create-coupon";
const CASH = { campaignId: 501, campaignName: "Cash", point: 20_000, discountAmount: 20_000 };

let points: GetPointProvider;
let ref: string;

beforeEach(async () => {
  await startApp({ member: "0912345678" });
  points = read(GetPointProvider);
  await points.pointResponse.load();
  const answer = await PinRepository.verifyPin("258013", "EXCHANGE");
  ref = "data" in answer ? `${answer.data.ref}` : "";
});

test("points become a voucher of the same worth, and the balance falls by them", async () => {
  const before = points.point;
  const answer = await exchangePoints({ ...CASH, ref });
  expect(answer).toMatchObject({ data: { discountAmount: 20_000, tokenInfo: { token: /^ZU/ } } });
  await expect.poll(() => points.point).toBe(before - 20_000);
  const [{ body }] = await sandbox.requests(CREATE);
  expect(body).toMatchObject({ point: "20000", discountAmount: 20_000, accountId: "100001", ref });
});

test("one confirmation is good for one exchange", async () => {
  await exchangePoints({ ...CASH, ref });
  await points.pointResponse.load();
  const before = points.point;
  expect(await exchangePoints({ ...CASH, ref })).toMatchObject({ refusal: { code: 403 } });
  await points.pointResponse.load();
  expect(points.point).toBe(before);
});

test("an exchange whose answer got lost is told by the balance", async () => {
  const { exchangeVoucher } = LoyaltyVoucherRepository;
  const request = vi.spyOn(LoyaltyVoucherRepository, "exchangeVoucher");
  request.mockImplementationOnce(async (...exchange) => {
    await exchangeVoucher(...exchange);
    return lost();
  });
  expect(await exchangePoints({ ...CASH, ref })).toEqual({ data: null });
});

test("an exchange that never reached the back end isn't one", async () => {
  await sandbox.fail({ path: CREATE, status: 500 });
  expect(await exchangePoints({ ...CASH, ref })).toEqual(lost());
});

test("an exchange that is done stays one, though its voucher can't be read", async () => {
  const message = { data: "?", succeeded: true, error: null };
  await sandbox.fail({ path: CREATE, body: { status: "success", message } });
  expect(await exchangePoints({ ...CASH, ref })).toEqual({ data: null });
});
