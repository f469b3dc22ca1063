/*
 * Holds the member's orders in one response, which its readers share and can reload.
 */
import { ApiResponse } from "~/core/ApiResponse";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** The member's orders. */
export class ECMHistoryProvider {
  readonly histories = new ApiResponse(ECMHistoryRepository.loadHistory, ["members-only"]);
}
