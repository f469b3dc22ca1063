import { makeAutoObservable } from "mobx";
import { memberData } from "~/core/memberData";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** The order that the member is looking at. */
export class ECMTrackingOrderProvider {
  private readonly order = memberData<TrackingDetail>();

  constructor() {
    makeAutoObservable(this);
  }

  /** None while it loads, and after a failure. */
  get tracking(): TrackingDetail | undefined {
    return this.order.data;
  }

  async loadTracking(orderId: number): Promise<void> {
    await this.order.load(() => ECMHistoryRepository.loadTrackingOrder(orderId));
  }
}
