import { makeAutoObservable } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { memberData } from "~/core/memberData";
import type { OrderCounting } from "~/model/order/OrderCounting";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** How many orders the member has under way. */
export class ECMHistoryCounterProvider {
  private readonly counts = memberData<OrderCounting>();

  constructor() {
    makeAutoObservable(this);
  }

  /** None while they are counted, and after a failure. */
  get orderCounting(): OrderCounting | undefined {
    return this.counts.data;
  }

  /** A guest has none to count. */
  async loadOrderCounting(): Promise<void> {
    await this.counts.load(async () =>
      GlobalConfig.isLogin ? ECMHistoryRepository.getOrderCounter() : undefined,
    );
  }
}
