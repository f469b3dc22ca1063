import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { ProductCheckPrice, Refusal } from "~/model/price-check/ProductCheckPrice";
import { CheckPriceRepository } from "~/repository/price-check/CheckPriceRepository";
import { CheckPriceProductProvider } from "./CheckPriceProductProvider";

/** What comes of a check. The price may be missing although the product is known. */
export type Outcome = Refusal | (ProductCheckPrice & { priceStatus: "complete" | "error" | "notFound" });

/** The check of one code, which belongs to the page that shows it. Another store has other prices. */
export class PriceCheck {
  /** What tells most products' price, and of the others what they are. */
  readonly detail = new ApiResponse(
    () => CheckPriceRepository.checkPriceInformation(this.barcode, placeOfCheck()),
    ["store", "language"],
  );
  readonly outcome = new ApiResponse(() => this.check(), ["store", "language"]);
  readonly promotionPrice = new ApiResponse(
    () => CheckPriceRepository.getPromotionPrice(this.barcode, placeOfCheck()),
    ["store"],
  );

  constructor(readonly barcode: string) {}

  private async check(): Promise<Outcome | undefined> {
    const detail = await this.detail.load();
    if (detail === undefined || isRefusal(detail)) return report(detail);
    if (detail.title.trim() && detail.price !== undefined)
      return report({ ...detail, priceStatus: "complete" });

    const priced = await CheckPriceRepository.getProductPrice(this.barcode, placeOfCheck());
    if (priced === "limitCount" || priced === "notSell") return report(priced);
    if (priced && !isRefusal(priced)) {
      // It may tell only the price.
      const { title, thumbnails } = detail;
      const named = { title: priced.title || title, thumbnails: priced.thumbnails || thumbnails };
      return report({ ...priced, ...named, priceStatus: "complete" });
    }
    // What isn't known by a name either can't be shown.
    if (!detail.title.trim()) return priced;
    return { ...detail, priceStatus: priced ? "notFound" : "error" };
  }
}

const placeOfCheck = () => read(CheckPriceProductProvider).place;
const isRefusal = (result: ProductCheckPrice | Refusal): result is Refusal => typeof result === "string";

function report(outcome?: Outcome): Outcome | undefined {
  if (outcome === "notSell") appAnalytics.logScanPrice("not_sell_item");
  if (outcome && typeof outcome !== "string") appAnalytics.logScanPrice("success");
  return outcome;
}
