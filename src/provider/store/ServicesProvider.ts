import { ApiResponse } from "~/core/ApiResponse";
import { StoreRepository } from "~/repository/store/StoreRepository";

/** What the current store offers besides its goods. */
export class ServicesProvider {
  readonly services = new ApiResponse(StoreRepository.fetchServices, ["store", "language"]);
}
