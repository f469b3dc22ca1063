import { ApiResponse } from "~/core/ApiResponse";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** The order that the member is looking at. */
export class ECMTrackingOrderProvider {
  readonly tracking = new ApiResponse<TrackingDetail>(undefined, ["member"]);
  /** Which one it is. */
  orderId?: number;

  loadTracking(orderId: number): Promise<TrackingDetail | undefined> {
    this.orderId = orderId;
    return this.tracking.load(() => ECMHistoryRepository.loadTrackingOrder(orderId));
  }
}
