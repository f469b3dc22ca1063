import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { asMember } from "~/ui/asMember";
import { navigator } from "~/ui/navigator/Navigator";
import { authenticationRouteList } from "../account/authenticationRouteList";
import { openCart } from "../cart/openCart";
import { linkToQuickEcomHome } from "../quick-commerce/linkToQuickEcom";
import { routes } from "../routes";
import { findLinkedPage } from "./linkedPages";
import { lookUp } from "./lookUp";
import { leaveForTab } from "./simpleTargets";

const openHome = () => leaveForTab(ViewIndex.Home);

/** Places that are no page of their own, or to which only a way of their own leads. */
const places: Record<string, () => unknown> = {
  list_voucher: () =>
    asMember(() => {
      appAnalytics.logLoyaltyNewEventSystem("021.005", "check_voucher_listing", storeOfEvent());
      void navigator.push("/voucher_listing");
    }),
  my_voucher: () => asMember(openSavedVouchers),
  open_cart: openCart,
  lumo() {
    appAnalytics.logLoyaltyNewEventSystem("021.007", "click_quill_member", storeOfEvent());
    asMember(() => void navigator.push("/lumo"));
  },
  sign_in: () => asMember(openHome),
  quick_ecommerce: linkToQuickEcomHome,
};

/** Opens a place in the app by its word, or the page of that name. Words that it doesn't know lead home. */
export async function linkToScreen(word: string): Promise<void> {
  if (word === "") return;
  if (Object.hasOwn(places, word)) await places[word]();
  else openPage(word);
}

function openPage(name: string): void {
  const page = findLinkedPage(name);
  if (!page) void openHome();
  else if (authenticationRouteList.includes(name) || routes[page].instead)
    asMember(() => navigator.push(page));
  else void navigator.push(page);
}

/** Where a member has saved none, there is nothing to see. */
async function openSavedVouchers(): Promise<void> {
  const vouchers = await lookUp(() => VoucherRepository.fetchAllVoucher(true));
  if (vouchers?.length) void navigator.push("/my-voucher");
}
