import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { GetLumoPointProvider } from "../member/GetLumoPointProvider";
import { CheckPriceProductProvider } from "../price-check/CheckPriceProductProvider";
import { ReceiptProvider } from "../receipt/ReceiptProvider";

const DELAY = 500;

/** Loads, a moment later, what only the holder of a points card has. */
export function loadFeaturedNeedCardNumber(): void {
  setTimeout(() => {
    if (!GlobalConfig.userInfoLoyalty?.physicalCardId) return;
    void read(GetLumoPointProvider).lumoPoint.load();
    void read(ReceiptProvider).initProvider();
    void read(CheckPriceProductProvider).config.load();
  }, DELAY);
}
