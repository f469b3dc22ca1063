import type { Answer } from "~/core/Answer";
import { read } from "~/core/read";
import type { PointResponse } from "~/model/member/PointResponse";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { type Exchange, LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { GetPointProvider } from "../member/GetPointProvider";

/**
 * Turns points into a voucher. Where the answer got lost, the balance tells whether it was done: nobody should pay
 * twice for not knowing.
 */
export async function exchangePoints(exchange: Exchange): Promise<Answer<VoucherLoyalty | null>> {
  const { pointResponse } = read(GetPointProvider);
  return behindLoading(async () => {
    const before = await pointResponse.get();
    const answer = await LoyaltyVoucherRepository.exchangeVoucher(before?.accountId, exchange);
    const balance = pointResponse.load();
    if (!("failure" in answer)) return answer;
    return isDone(exchange, before, await balance) ? { data: null } : answer;
  });
}

/** Whether there is one voucher more, and its price less. */
function isDone({ point }: Exchange, before?: PointResponse, after?: PointResponse): boolean {
  if (before?.totalVouchers === undefined || before.point === undefined) return false;
  return after?.totalVouchers === before.totalVouchers + 1 && after.point === before.point - point;
}
