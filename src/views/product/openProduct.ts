import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { navigator } from "~/ui/navigator/Navigator";
import type { Pages } from "../pages";
import { confirmAge } from "./age/confirmAge";

type Opened = Omit<Pages["/ecm-product-detail"], "product">;

interface Tap extends Opened {
  /** The screen on which the product was tapped, as the events name it. */
  source: string;
  /** What the event tells besides the product. */
  metadata?: Record<string, unknown>;
  /** Whether its page takes the place of the one that it was tapped on. */
  inPlace?: boolean;
}

/** Opens the page of a product that was tapped. */
export async function openProduct(
  product: ECMProduct,
  { source, metadata, inPlace, ...page }: Tap,
): Promise<void> {
  appAnalytics.logOrderOnlineViewItem(product);
  const name = product.type === ProductType.pwp ? "view_product_pwp" : "view_product";
  appAnalytics.logNewEventSystem("004", name, source, { ...eventOf(product), ...metadata });
  if (!(await confirmAge(product))) return;
  const open = inPlace ? navigator.replace : navigator.push;
  void open.call(navigator, "/ecm-product-detail", { product, ...page });
}
