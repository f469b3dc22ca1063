import { observable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { FlashSaleSliderRepository } from "~/repository/flash-sale/FlashSaleSliderRepository";

/** What is on flash sale in the current store. */
export class FlashSaleProvider {
  readonly flashSaleSlider = new ApiResponse(FlashSaleSliderRepository.fetchListFlashSaleSlider, [
    "store",
    "language",
  ]);
  /** The time slots that have run out in this run of the app. */
  readonly endedSchemes = observable.set<number>();
}
