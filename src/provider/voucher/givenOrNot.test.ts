/*
 * Saves a voucher through the running sandbox and hands the pending request to `givenOrNot`, whose
 * three outcomes are checked in turn: new, already there, and refused.
 */
import { expect, test } from "vitest";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { startApp } from "~/testing/startApp";
import { givenOrNot } from "./givenOrNot";

const save = (id: number) =>
  givenOrNot(VoucherRepository.saveVoucher({ voucherId: id, type: "Voucher" }), {
    id,
    vouchersType: "Voucher",
  });

test("a voucher that the member has from another phone counts as saved, though not as one more", async () => {
  await startApp({ member: "0912345678" });
  const vouchers = await VoucherRepository.fetchAllVoucher(false);
  // A used-up voucher won't do: `givenOrNot` passes the refusal of the repeated save on for one.
  const free = vouchers?.find(one => one.vouchersType === "Voucher" && !one.isSaved && one.used < one.limit);
  expect(await save(free?.id ?? 0)).toEqual({ data: { isNew: true } });
  // Needs the save above, which put it among the member's vouchers.
  expect(await save(free?.id ?? 0)).toEqual({ data: { isNew: false } });
  expect(await save(0)).toEqual({ refusal: "vc_not_found_error" });
});
