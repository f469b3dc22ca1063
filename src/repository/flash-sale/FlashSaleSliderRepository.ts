/*
 * Posts the current store's site code to the main API and has the answer read as a slider, with a
 * ten-second timeout and retries switched on.
 */
import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type FlashSaleSlider, readFlashSaleSlider } from "~/model/flash-sale/FlashSaleSlider";

export const FlashSaleSliderRepository = {
  /** What is on flash sale in the current store. */
  fetchListFlashSaleSlider(): Promise<FlashSaleSlider | undefined> {
    return mainApi.post(
      "/flashsale/list-scheme",
      () => ({ storeSiteCode: currentStore.getCurrentStore().siteCode }),
      readFlashSaleSlider,
      { timeout: 10_000, retries: true },
    );
  },
};
