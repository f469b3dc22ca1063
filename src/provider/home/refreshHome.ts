import type { ApiResponse } from "~/core/ApiResponse";
import { read } from "~/core/read";
import { FlashSaleProvider } from "../flash-sale/FlashSaleProvider";
import { GameZoneProvider } from "../game/GameZoneProvider";
import { CatalogProvider } from "../leaflet/CatalogProvider";
import { GetLumoPointProvider } from "../member/GetLumoPointProvider";
import { GetPointProvider } from "../member/GetPointProvider";
import { ECMProductProvider } from "../product/ECMProductProvider";
import { VoucherUserProvider } from "../voucher/VoucherUserProvider";
import { BannerProvider } from "./BannerProvider";
import { HomePageV2Provider } from "./HomePageV2Provider";
import { HomeRecommendations } from "./HomeRecommendations";
import { NavigationProvider } from "./NavigationProvider";

/**
 * Loads anew all that the home tab shows. What is there stays in sight until the new comes. Resolves when the banners
 * and the products at the end have come; false when these can't be had: the back end is out of reach.
 */
export async function refreshHome(): Promise<boolean> {
  const { highlightCampaign, stickCampaign, listCampaign } = read(HomePageV2Provider);
  const products = read(ECMProductProvider);
  void loadAnew([
    read(GetPointProvider).pointResponse,
    read(GetLumoPointProvider).lumoPoint,
    read(NavigationProvider).circleNavItems,
    highlightCampaign,
    stickCampaign,
    listCampaign,
    read(CatalogProvider).catalogs,
    read(VoucherUserProvider).listVouchers,
    read(FlashSaleProvider).flashSaleSlider,
    products.memberPriceProducts,
    products.tetPackageProducts,
    products.promotionProducts,
    products.bestsellProducts,
    read(GameZoneProvider).games,
  ]);
  const [isRefreshed] = await Promise.all([
    read(HomeRecommendations).loadMoreController.refreshInPlace(),
    loadAnew([read(BannerProvider).banners]),
  ]);
  return isRefreshed;
}

/** What nobody has looked at yet isn't asked for. */
async function loadAnew(responses: ApiResponse<unknown>[]): Promise<void> {
  await Promise.all(responses.filter(({ status }) => status !== undefined).map(response => response.load()));
}
