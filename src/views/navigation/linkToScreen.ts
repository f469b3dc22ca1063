import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { VoucherUserProvider } from "~/provider/voucher/VoucherUserProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { authenticationRouteList } from "../account/authenticationRouteList";
import { openCart } from "../cart/openCart";

const places: Record<string, () => unknown> = {
  list_voucher() {
    if (!GlobalConfig.isLogin) return navigator.push("/sign_in");
    appAnalytics.logLoyaltyNewEventSystem("021.005", "check_voucher_listing", storeOfEvent());
    return navigator.push("/voucher_listing");
  },
  open_cart: openCart,
  async my_voucher() {
    const vouchers = read(VoucherUserProvider);
    await vouchers.fetchListVouchers({ getMyVoucher: true });
    if (vouchers.listVouchers.data?.length) void navigator.push("/my-voucher", { type: "isSaved" });
  },
  lumo() {
    appAnalytics.logLoyaltyNewEventSystem("021.007", "click_quill_member", storeOfEvent());
    return navigator.push("/lumo");
  },
};

/** Opens a place in the app by its word, or the page of that name. Words that it doesn't know lead home. */
export async function linkToScreen(word: string): Promise<void> {
  if (word === "") return;
  if (Object.hasOwn(places, word)) await places[word]();
  else openPage(word);
}

function openPage(name: string): void {
  const isForMembers = authenticationRouteList.includes(name.replaceAll("/", ""));
  if (isForMembers && !GlobalConfig.isLogin) void navigator.push("/sign_in");
  else if (navigator.canOpen(`/${name}`)) void navigator.push(`/${name}`);
  else navigator.popUntil("/home");
}

const storeOfEvent = () => ({ store_id: currentStore.findCurrentStore()?.siteCode });
