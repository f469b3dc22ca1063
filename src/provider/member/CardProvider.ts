import { makeAutoObservable } from "mobx";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { memberData } from "~/core/memberData";
import type { AccountFullInfo } from "~/model/account/AccountFullInfo";
import { AccountRepository } from "~/repository/account/AccountRepository";

/** What the shop has stored of the member as the holder of a points card. */
export class CardProvider {
  private readonly information = memberData<AccountFullInfo>();

  constructor() {
    makeAutoObservable(this);
  }

  get accountFullInfo(): AccountFullInfo | undefined {
    return this.information.data;
  }

  /** With a promotion pop-up wanted, it lets one depend on what was loaded. */
  async getUserInfoStatus({ callPopup = false } = {}): Promise<void> {
    await this.information.load(() =>
      AccountRepository.getFullInformation(GlobalConfig.userInfoLoyalty?.phone),
    );
    if (callPopup) void events.memberInformationLoaded.announce(this.accountFullInfo);
  }
}
