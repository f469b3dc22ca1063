import { GlobalConfig } from "~/core/GlobalConfig";
import { get } from "~/core/loyaltyHttp";
import { readSuccess } from "~/core/mainApi";
import { Address } from "~/model/address/Address";

export const AddressRepository = {
  async loadListAddress(): Promise<Address[] | undefined> {
    if (!GlobalConfig.isLogin) return undefined;
    return readSuccess(
      () => get(GlobalConfig.getAPIUrl("/loyalty/list-address/index"), {}),
      answer => answer.list("message", json => new Address(json)),
    );
  },
};
