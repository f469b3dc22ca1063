import { ApiResponse } from "~/core/ApiResponse";
import { ECMRepository } from "~/repository/cart/ECMRepository";

/** When and how the current store delivers. */
export class ECMTimeProvider {
  readonly hourDeliveryInf = new ApiResponse(
    () => ECMRepository.getFastDeliveryInfor(),
    ["store", "language"],
  );
}
