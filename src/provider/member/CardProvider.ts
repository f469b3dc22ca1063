import { makeAutoObservable } from "mobx";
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

  async getUserInfoStatus(): Promise<void> {
    await this.information.load(() =>
      AccountRepository.getFullInformation(GlobalConfig.userInfoLoyalty?.phone),
    );
  }
}
