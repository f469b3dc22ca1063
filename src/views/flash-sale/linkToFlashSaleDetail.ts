import { ViewIndex } from "~/provider/home/ViewIndex";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUpId } from "../navigation/lookUp";
import { readExtraId } from "../navigation/readExtraId";
import { showTabInstead } from "../navigation/simpleTargets";

/** Opens a flash sale, at one of its time slots when that is named. One that isn't there leads to the home tab. */
export async function linkToFlashSaleDetail(id: string, options: { flashSaleSliderId?: string } = {}) {
  const flashSaleSliderId = readExtraId(options.flashSaleSliderId);
  const flashSaleItem = await lookUpId(id, FlashSaleRepository.findFlashSale);
  if (flashSaleItem) void navigator.push("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId });
  else if (flashSaleItem === null) showTabInstead(ViewIndex.Home);
}
