import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import { openAppSettings } from "~/platform/settingsPage";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { QuickEcommerceProvider } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { QuickEcommerceRepository } from "~/repository/quick-commerce/QuickEcommerceRepository";
import { ask } from "~/ui/dialog/ask";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp, lookUpId } from "../navigation/lookUp";

/** Opens the fast delivery's own shop, where the shopper is near enough for it. */
export async function linkToQuickEcomHome() {
  const isNear = await lookUp(checkNearness);
  if (isNear) void navigator.push("/quick_ecommerce");
  else if (isNear === false) await explainDistance();
}

export async function linkToQuickEcomCate(categoryId: string) {
  const category = await lookUpId(categoryId, QuickEcommerceRepository.fetchCateInfoQuickEcommerceCate);
  if (category) void navigator.push("/quick_ecommerce_cate_detail", { category });
  else if (category === null) AppSnackBar.showFlushbar(text("e_category_not_found"));
}

export async function linkToQuickEcomStall(stallId: string) {
  const stall = await lookUpId(stallId, QuickEcommerceRepository.fetchStallInfoQuickEcommerce);
  if (stall) void navigator.push("/qe_stall_detail_view", { stall });
  else if (stall === null) AppSnackBar.showFlushbar(text("campaign_not_found"));
}

async function checkNearness(): Promise<boolean | undefined> {
  const isNear = await read(QuickEcommerceProvider).getUserLocation();
  if (isNear) await read(ECMTimeProvider).hourDeliveryInf.load();
  return isNear;
}

async function explainDistance(): Promise<void> {
  const { distanceToStore } = read(QuickEcommerceProvider);
  const { name } = currentStore.getCurrentStore();
  const title = text("nav_noti");
  if (distanceToStore !== undefined) {
    const message = textFormat("warning_link_to_quick_ecommerce_2", [
      name,
      `(${formatDistance(distanceToStore)})`,
    ]);
    return customGeneralDialog({ title, message, button: text("OK") });
  }
  const answer = await ask({
    title,
    message: textFormat("warning_link_to_quick_ecommerce_1", [name]),
    answers: { close: text("OK"), open: text("Open settings") },
  });
  if (answer === "open") void openAppSettings();
}
