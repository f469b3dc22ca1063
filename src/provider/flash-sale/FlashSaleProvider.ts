import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { FlashSaleItem } from "~/model/flash-sale/FlashSaleItem";
import type { FlashSaleSlider } from "~/model/flash-sale/FlashSaleSlider";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { FlashSaleSliderRepository } from "~/repository/flash-sale/FlashSaleSliderRepository";

/** What is on flash sale in the current store. */
export class FlashSaleProvider {
  readonly flashSaleSlider = new ApiResponse<FlashSaleSlider>();

  constructor() {
    makeAutoObservable(this);
  }

  async loadFlashSaleSlider(): Promise<void> {
    await this.flashSaleSlider.load(FlashSaleSliderRepository.fetchListFlashSaleSlider);
  }

  /** The flash sale with an id; nothing where the store has no such one. */
  async fetchFlashSaleDetail(id: number): Promise<FlashSaleItem | undefined> {
    const list = await FlashSaleRepository.loadListFlashSale(id);
    return list?.[0];
  }
}
