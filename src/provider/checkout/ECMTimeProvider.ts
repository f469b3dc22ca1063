import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { HourDeliveryInf } from "~/model/checkout/HourDeliveryInf";
import { ECMRepository } from "~/repository/cart/ECMRepository";

/** When and how the current store delivers. */
export class ECMTimeProvider {
  readonly hourDeliveryInf = new ApiResponse<HourDeliveryInf>();

  constructor() {
    makeAutoObservable(this);
  }

  async getFastDeliveryInfor(): Promise<void> {
    await this.hourDeliveryInf.load(() => ECMRepository.getFastDeliveryInfor());
  }
}
