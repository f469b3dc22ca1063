import { ApiResponse } from "~/core/ApiResponse";
import type { LumoHistoryItem } from "~/model/member/LumoHistoryItem";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { CardRepository } from "~/repository/member/CardRepository";

export interface Movement extends LumoHistoryItem {
  /** What was on the card then. */
  balance: number;
}

/** The name under which the history is kept for the next run. */
export const LUMO_HISTORY = "history_lumo";

/** The balance of the member's points card, which has nothing to do with the points of the programme. */
export class GetLumoPointProvider {
  readonly lumoPoint = new ApiResponse(AccountRepository.getLumoPoint, ["members-only"], { isFresh: true });
  /** How the balance came about, the latest first. */
  readonly movements = new ApiResponse(
    async () => {
      const [balance, history] = await Promise.all([
        this.lumoPoint.load(),
        CardRepository.getHistoryLumoPoints(),
      ]);
      return balance === undefined ? undefined : history && withBalances(history.toReversed(), balance);
    },
    ["members-only"],
    { isFresh: true, keptAs: LUMO_HISTORY },
  );
}

function withBalances(latestFirst: LumoHistoryItem[], balance: number): Movement[] {
  let left = balance;
  return latestFirst.map(item => {
    const movement = { ...item, balance: left };
    left -= item.points;
    return movement;
  });
}
