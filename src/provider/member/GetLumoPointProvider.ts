import { ApiResponse } from "~/core/ApiResponse";
import { AccountRepository } from "~/repository/account/AccountRepository";

/** The balance of the member's points card, which has nothing to do with the points of the programme. */
export class GetLumoPointProvider {
  readonly lumoPoint = new ApiResponse(AccountRepository.getLumoPoint, ["members-only"]);
}
