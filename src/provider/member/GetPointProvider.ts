import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { errorDialogWithButtonOk } from "~/ui/dialog/messageDialogs";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** The member's points, and what they can be turned into. A sign-in loads them, and so does the start-up. */
export class GetPointProvider {
  /** The balance in the current store. */
  readonly pointResponse = new ApiResponse(MemberRepository.getPoint, ["store", "members-only"]);
  readonly cashCampaign = new ApiResponse(MemberRepository.getCashCampaign, ["members-only"]);

  get point(): number {
    return this.pointResponse.data?.point ?? 0;
  }

  get totalVouchers(): number {
    return this.pointResponse.data?.totalVouchers ?? 0;
  }

  /** The member has got one more. */
  increaseVoucher(): void {
    const { data } = this.pointResponse;
    if (data) this.pointResponse.completed({ ...data, totalVouchers: this.totalVouchers + 1 });
  }

  /**
   * Asks for the balance before points are spent, and whether the programme takes the member in the current store.
   * Where it doesn't, or nothing can be known, the member is told. `isOptional` goes on without an answer.
   */
  async getPointAndCheckProgramAvailableStore({ isOptional = false } = {}): Promise<boolean> {
    const balance = await behindLoading(() => this.pointResponse.load());
    if (!balance && isOptional) return true;
    if (!balance) AppSnackBar.showFlushbar(text("some_thing_wrong"));
    else if (!balance.loyaltyApproved) {
      errorDialogWithButtonOk(balance.popup[GlobalConfig.languageCode === "en" ? "en" : "vi"]);
    }
    return balance?.loyaltyApproved ?? false;
  }
}
