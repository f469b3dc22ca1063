import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { VoucherUserProvider } from "~/provider/voucher/VoucherUserProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";
import { authenticationRouteList } from "../account/authenticationRouteList";
import { openCart } from "../cart/openCart";
import { findLinkedPage } from "./linkedPages";
import { lookUp } from "./lookUp";
import { showTab } from "./simpleTargets";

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
};

/** Opens a place in the app by its word, or the page of that name. Words that it doesn't know lead home. */
export async function linkToScreen(word: string): Promise<void> {
  if (word === "") return;
  if (Object.hasOwn(places, word)) await places[word]();
  else openPage(word);
}

/** Opens the page of a name, and the home page in the place of one that a link may not name. */
export function openPage(name: string): void {
  const page = findLinkedPage(name);
  if (authenticationRouteList.includes(name) && !GlobalConfig.isLogin) openSignIn();
  else if (page) void navigator.push(page);
  else showTab(ViewIndex.Home);
}

/** Where a member has saved none, there is nothing to see. */
async function openSavedVouchers(): Promise<void> {
  const vouchers = await lookUp(() => read(VoucherUserProvider).fetchListVouchers({ getMyVoucher: true }));
  if (vouchers?.length) void navigator.push("/my-voucher");
}

/** Takes a guest to the sign-in instead. */
function asMember(open: () => unknown): unknown {
  return GlobalConfig.isLogin ? open() : openSignIn();
}

const storeOfEvent = () => ({ store_id: currentStore.findCurrentStore()?.siteCode });
