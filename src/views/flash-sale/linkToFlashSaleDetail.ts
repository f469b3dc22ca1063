import { openMissingPage } from "../MissingPage";

/** Opens a flash sale, at one of its sliders when that is named. */
export async function linkToFlashSaleDetail(_flashSaleId: string, _options?: { flashSaleSliderId?: string }) {
  openMissingPage("/flash_sale_detail_view");
}
