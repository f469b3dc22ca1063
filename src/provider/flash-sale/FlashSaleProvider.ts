import { ApiResponse } from "~/core/ApiResponse";
import { FlashSaleSliderRepository } from "~/repository/flash-sale/FlashSaleSliderRepository";

/** What is on flash sale in the current store. */
export class FlashSaleProvider {
  readonly flashSaleSlider = new ApiResponse(
    FlashSaleSliderRepository.fetchListFlashSaleSlider,
    ["store", "language"],
    { isFresh: true },
  );
}
