import { ApiResponse } from "~/core/ApiResponse";
import { CheckPriceRepository, type Place } from "~/repository/price-check/CheckPriceRepository";

/** The price check in a store. Each check has a `PriceCheck` of its own. */
export class CheckPriceProductProvider {
  /** The settings depend on who is signed in. */
  readonly config = new ApiResponse(CheckPriceRepository.getCheckPriceConfig, ["member"], { isFresh: true });
  /** Where the shopper was last, and the store in which they say to be. */
  place: Place = {};
}
