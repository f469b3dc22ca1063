import { ApiResponse } from "~/core/ApiResponse";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { AccountRepository } from "~/repository/account/AccountRepository";

/** What the shop has stored of the member as the holder of a points card. */
export class CardProvider {
  readonly accountFullInfo = new ApiResponse(
    () => AccountRepository.getFullInformation(GlobalConfig.userInfoLoyalty?.phone),
    ["members-only"],
  );

  /** With a promotion pop-up wanted, it lets one depend on what was loaded. */
  async getUserInfoStatus({ callPopup = false } = {}): Promise<void> {
    const information = await this.accountFullInfo.load();
    if (callPopup) void events.memberInformationLoaded.announce(information);
  }
}
