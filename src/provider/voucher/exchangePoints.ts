import { type Answer, isLost, lost, madeOrNot, type Refusal, TOLD } from "~/core/Answer";
import { sameMember } from "~/core/currentMember";
import { read } from "~/core/read";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { type Exchange, LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { GetPointProvider } from "../member/GetPointProvider";
import { findExchanged, OpenExchange } from "./OpenExchange";

/**
 * Turns points into a voucher. Where the answer got lost, the member's vouchers tell whether it was done; while they
 * don't, the exchange stays open, and there is no other one.
 */
export function exchangePoints(exchange: Exchange): Promise<Answer<VoucherLoyalty | null>> {
  return behindLoading(async () => {
    const isSame = sameMember();
    const open = read(OpenExchange);
    await open.load();
    if (open.exchange) return UNKNOWN;
    const { pointResponse } = read(GetPointProvider);
    const [balance, sent] = await Promise.all([
      pointResponse.get(),
      open.prepare(exchange.campaignId, exchange.point),
    ]);
    if (!isSame()) return TOLD;
    if (!sent) return { ...lost(), isLost: false };
    const answer = await madeOrNot<VoucherLoyalty | null, Refusal>(
      LoyaltyVoucherRepository.exchangeVoucher(balance?.accountId, exchange),
      () => findExchanged(sent),
    );
    // It is still written down for the member who has asked.
    if (!isSame()) return TOLD;
    void pointResponse.load();
    if (isLost(answer)) open.leave(sent);
    else open.settle();
    return isLost(answer) ? UNKNOWN : answer;
  });
}

const UNKNOWN = lost("exchange_unknown");
