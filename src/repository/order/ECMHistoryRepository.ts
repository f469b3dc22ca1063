import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { type History, readHistory } from "~/model/order/History";
import { type OrderCounting, readOrderCounting } from "~/model/order/OrderCounting";
import { readTrackingDetail, type TrackingDetail } from "~/model/order/TrackingDetail";

/** The shopper waits for an order's state behind a spinner. */
const PATIENCE = 60_000;

/** Before a page of the list is asked for again, in milliseconds. */
const PAUSES = [100, 100, 0];

export interface HistoryFilter {
  /** The name of a step, or "all". */
  status: string;
  /** 1 is what comes within the hour, 0 everything else. */
  typeOrder: 0 | 1;
}

interface HistoryPage {
  items: History[];
  hasMore: boolean;
}

/** The member's online orders. The back end knows whose they are by the device's token. */
export const ECMHistoryRepository = {
  loadHistory(): Promise<History[] | undefined> {
    const read = (answer: JsonReader) => answer.list("message", readHistory);
    return mainApi.post("/order2/get-history", customer(), read, { ofMember: true });
  },

  /** A page of the orders that stand at a step, or of all. */
  fetchHistoryPage({ status, typeOrder }: HistoryFilter, page: number): Promise<HistoryPage | undefined> {
    return mainApi.get(
      "/order2/get-history",
      answer => {
        const pages = answer.object("pagination");
        return {
          items: answer.list("message", readHistory),
          hasMore: pages.int("current_page") < pages.int("total_pages"),
        };
      },
      {
        query: { page, type: "loadmore", status, type_order: typeOrder },
        retries: PAUSES,
        anyStatus: true,
        ofMember: true,
      },
    );
  },

  getOrderCounter(): Promise<OrderCounting | undefined> {
    const read = (answer: JsonReader) => readOrderCounting(answer.object("message"));
    return mainApi.post("/order2/count-order", customer(), read, { ofMember: true });
  },

  loadTrackingOrder(order: number): Promise<TrackingDetail | undefined> {
    return mainApi.post(
      "/loyalty/history-detail/index",
      { order },
      answer => readTrackingDetail(answer.object("message")),
      { timeout: PATIENCE, ofMember: true },
    );
  },
};

const customer = () => ({ phone: (GlobalConfig.userInfo ?? GlobalConfig.userInfoLoyalty)?.phone ?? null });
