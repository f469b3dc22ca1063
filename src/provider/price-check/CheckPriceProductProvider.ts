import { ApiResponse } from "~/core/ApiResponse";
import { CheckPriceRepository } from "~/repository/price-check/CheckPriceRepository";

/** The price check in a store. */
export class CheckPriceProductProvider {
  /** The settings depend on who is signed in. */
  readonly config = new ApiResponse(CheckPriceRepository.getCheckPriceConfig, ["member"]);
}
