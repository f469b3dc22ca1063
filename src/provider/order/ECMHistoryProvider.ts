import { makeAutoObservable } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { memberData } from "~/core/memberData";
import type { History } from "~/model/order/History";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";

/** The member's orders. */
export class ECMHistoryProvider {
  private readonly orders = memberData<History[]>();

  constructor() {
    makeAutoObservable(this);
  }

  /** None while they load, and after a failure. */
  get histories(): History[] | undefined {
    return this.orders.data;
  }

  async loadEHistory(): Promise<void> {
    if (GlobalConfig.isLogin) await this.orders.load(ECMHistoryRepository.loadHistory);
  }
}
