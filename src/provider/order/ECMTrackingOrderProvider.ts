import { ApiResponse } from "~/core/ApiResponse";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** The orders that the member looks at. A push message may open another one's page over the first. */
export class ECMTrackingOrderProvider {
  private readonly orders = new Map<number, ApiResponse<TrackingDetail>>();

  trackingOf(orderId: number): ApiResponse<TrackingDetail> {
    const request = () => ECMHistoryRepository.loadTrackingOrder(orderId);
    const tracking = this.orders.get(orderId) ?? new ApiResponse(request, ["member", "language"]);
    this.orders.set(orderId, tracking);
    return tracking;
  }

  /** Asks how far an order is now. What was known of it may not hold any more, and goes. */
  loadTracking(orderId: number): Promise<TrackingDetail | undefined> {
    return this.trackingOf(orderId).load(() => ECMHistoryRepository.loadTrackingOrder(orderId));
  }
}
