import { compareShallow, makeAutoObservable, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { currentMember } from "~/core/memberData";
import { NotificationRepository } from "~/repository/notification/NotificationRepository";

/** The notification centre. What it holds depends on the member, the store and the language. */
export class NotificationProvider {
  private readonly total = new ApiResponse<number>();

  constructor() {
    makeAutoObservable(this);
    reaction(
      () => [currentMember(), GlobalConfig.storeId, GlobalConfig.languageCode],
      () => void this.getTotalNumberNotification(),
      { fireImmediately: true, equals: compareShallow },
    );
  }

  get unread(): number {
    return this.total.data ?? 0;
  }

  async getTotalNumberNotification(): Promise<void> {
    await this.total.load(NotificationRepository.getNewTotalNumberNotifications);
  }
}
