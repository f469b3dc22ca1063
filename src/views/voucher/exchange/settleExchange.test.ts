/*
 * Plays through an exchange whose answer gets lost: a second try must not send another request,
 * and the outcome must be told once even with two calls waiting for it.
 */
import { expect, test, vi } from "vitest";
import { lost } from "~/core/Answer";
import { read } from "~/core/read";
import { OpenExchange } from "~/provider/voucher/OpenExchange";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { saveFreeVoucher } from "../save/saveVoucher";
import { followExchange, settleExchange } from "./settleExchange";

const CREATE = "/api/loyalty/exchange-voucher/create-coupon";
const said = () => vi.mocked(AppSnackBar.showFlushbar).mock.calls.map(([message]) => message);

test("what has come of a lost exchange is told once, before there is another one", async () => {
  await startApp({ member: "0912345678" });
  const answer = await LoyaltyVoucherRepository.campaignSearch();
  const voucher = "data" in answer && answer.data.brands.vouchers.find(({ campaignId }) => campaignId > 0);
  if (!voucher) throw new Error("no free voucher");
  // Taken before spyOn replaces it, to be put back later.
  const { getCouponMyWallet } = LoyaltyVoucherRepository;
  const wallet = vi.spyOn(LoyaltyVoucherRepository, "getCouponMyWallet").mockResolvedValue(lost());
  // The first look into the wallet gets the true answer; later ones are lost until the spy is
  // given the true method again.
  wallet.mockImplementationOnce(getCouponMyWallet);
  await sandbox.fail({ path: CREATE, drop: "answer" });
  expect(await saveFreeVoucher(voucher)).toBe(false);
  expect(await saveFreeVoucher(voucher)).toBe(false);
  expect(said()).toEqual(["exchange_unknown", "exchange_unknown"]);

  wallet.mockImplementation(getCouponMyWallet);
  // Left running while settleExchange is called, yet only one exchange_found may follow the two
  // messages from before, which slice(2) leaves out.
  void followExchange();
  expect(await settleExchange()).toBe(false);
  await expect.poll(() => read(OpenExchange).exchange).toBeUndefined();
  expect(said().slice(2)).toEqual(["exchange_found"]);
  // Two tries to save, one request: the second was held back.
  expect(await sandbox.requests(CREATE)).toHaveLength(1);
  expect(await settleExchange()).toBe(true);
});
