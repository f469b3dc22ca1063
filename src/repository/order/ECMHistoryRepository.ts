import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type History, readHistory } from "~/model/order/History";
import { type OrderCounting, readOrderCounting } from "~/model/order/OrderCounting";
import { readTrackingDetail, type TrackingDetail } from "~/model/order/TrackingDetail";

/** The shopper waits for an order's state behind a spinner. */
const PATIENCE = 60_000;

/** The member's online orders. The back end knows whose they are by the device's token. */
export const ECMHistoryRepository = {
  loadHistory(): Promise<History[] | undefined> {
    return mainApi.post("/order2/get-history", customer(), answer => answer.list("message", readHistory));
  },

  getOrderCounter(): Promise<OrderCounting | undefined> {
    return mainApi.post("/order2/count-order", customer(), answer =>
      readOrderCounting(answer.object("message")),
    );
  },

  loadTrackingOrder(order: number): Promise<TrackingDetail | undefined> {
    return mainApi.post(
      "/loyalty/history-detail/index",
      { order },
      answer => readTrackingDetail(answer.object("message")),
      { timeout: PATIENCE },
    );
  },
};

const customer = () => ({ phone: GlobalConfig.userInfo?.phone ?? null });
