import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import type { PointResponse } from "~/model/member/PointResponse";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";

/** The member's points, and what they can be turned into. A sign-in loads them, and so does the start-up. */
export class GetPointProvider {
  /** The balance in the current store. */
  readonly pointResponse = new ApiResponse(MemberRepository.getPoint, ["store", "members-only"], {
    isFresh: true,
  });
  readonly cashCampaign = new ApiResponse(MemberRepository.getCashCampaign, ["members-only"], {
    isFresh: true,
  });
  /** The dialog that tells why the programme doesn't take the member, while it is open. */
  private refusal?: Promise<void>;

  get point(): number {
    return this.pointResponse.data?.point ?? 0;
  }

  get totalVouchers(): number {
    return this.pointResponse.data?.totalVouchers ?? 0;
  }

  /** The same to be read. Until they are known, nobody is told that they have none. */
  get shown() {
    const isKnown = this.pointResponse.data !== undefined;
    return {
      point: isKnown ? formatPrice(this.point) : "–",
      totalVouchers: isKnown ? `${this.totalVouchers}` : "–",
    };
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
    if (balance || isOptional) return this.checkProgramAvaliableStoreForLoyalty(balance);
    showSomethingWrong();
    return false;
  }

  /** Whether an answer takes the member, as none does too. Who isn't taken has read why when this resolves. */
  async checkProgramAvaliableStoreForLoyalty(balance: PointResponse | undefined): Promise<boolean> {
    if (!balance || balance.loyaltyApproved) return true;
    const { vi, en } = balance.popup;
    const { title, message } = GlobalConfig.languageCode === "en" && en.message ? en : vi;
    // Pages that ask at the same time share it.
    this.refusal ??= customGeneralDialog({
      type: "error",
      title,
      message: message || text("programme_not_here"),
      button: text("ok"),
      barrierDismissible: false,
    }).finally(() => (this.refusal = undefined));
    await this.refusal;
    return false;
  }
}
