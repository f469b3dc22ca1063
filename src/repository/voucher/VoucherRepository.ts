import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { VoucherItem } from "~/model/voucher/VoucherItem";

export const VoucherRepository = {
  /** The vouchers of the current store, or only those that the member has saved. */
  fetchAllVoucher(getMyVoucher: boolean): Promise<VoucherItem[] | undefined> {
    return mainApi.postSecure(
      getMyVoucher ? "voucher/list-voucher-by-customer" : "voucher/list-voucher",
      () => ({
        sitecode: currentStore.getCurrentStore().siteCode,
        page: 1,
        limit: 50,
        client: "",
        code: null,
        platform: 1,
      }),
      answer => answer.list("list", json => new VoucherItem(json)),
    );
  },
};
