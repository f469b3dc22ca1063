import { bytesToBase64 } from "~/core/bytes";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { settings } from "~/core/settings";
import { readVoucherItem, type VoucherItem } from "~/model/voucher/VoucherItem";

export interface MappingVoucherResponse {
  success: boolean;
  /** A text or its key. */
  message: string;
}

export const VoucherRepository = {
  /** The vouchers of the current store, or only those that the member has saved. */
  fetchAllVoucher(getMyVoucher: boolean): Promise<VoucherItem[] | undefined> {
    return mainApi.post(
      getMyVoucher ? "voucher/list-voucher-by-customer" : "voucher/list-voucher",
      describeRequest,
      answer => answer.list("list", readVoucherItem),
      { as: "secure", timeout: 10_000 },
    );
  },

  /** Gives the customer the voucher that a push message told of. */
  async mappingVoucher(type: number, voucherId: number): Promise<MappingVoucherResponse> {
    const describe = () => {
      const request = describeRequest();
      return { ...request, voucherID: voucherId, siteCode: request.sitecode, type };
    };
    const answer = await mainApi.post<MappingVoucherResponse>(
      "voucher/mapping-voucher",
      describe,
      () => ({ success: true, message: "success" }),
      {
        as: "secure",
        timeout: 60_000,
        refused: refusal => ({ success: false, message: refusal.text("message") }),
      },
    );
    return answer ?? { success: false, message: "some_things_went_wrong" };
  },
};

function describeRequest() {
  return {
    sitecode: currentStore.getCurrentStore().siteCode,
    page: 1,
    limit: 50,
    client: clientKey(),
    code: null,
    platform: 1,
  };
}

/** By this the voucher service knows the customer of the shop's phone login. */
function clientKey(): string {
  const id = GlobalConfig.userInfo?.customerId;
  return id === undefined ? "" : bytesToBase64(new TextEncoder().encode(`${settings.voucherClient}${id}`));
}
