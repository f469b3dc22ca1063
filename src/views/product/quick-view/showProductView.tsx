import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { navigator } from "~/ui/navigator/Navigator";
import { ECMProductView } from "./ECMProductView";

interface Opener {
  /** The screen that it is opened from, as the events name it. */
  source: string;
  /** Whether the product stands in a stall there. */
  fromStall?: boolean;
  /** Whether the product can still be had as it is offered there. */
  isOffered?: () => boolean;
}

/** Shows a product in a sheet, to choose how many of it go into the cart. */
export function showProductView(product: ECMProduct, opener: Opener): void {
  appAnalytics.logViewProductOnThumbnail();
  void navigator.open(<ECMProductView product={product} {...opener} />, {
    kind: "sheet",
    label: product.name,
  });
}
