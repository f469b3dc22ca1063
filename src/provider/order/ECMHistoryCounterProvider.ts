import { ApiResponse } from "~/core/ApiResponse";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** How many orders the member has under way. */
export class ECMHistoryCounterProvider {
  readonly orderCounting = new ApiResponse(ECMHistoryRepository.getOrderCounter, ["members-only"]);
}
