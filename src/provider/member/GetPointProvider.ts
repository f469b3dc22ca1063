import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { onSignOut } from "~/core/memberData";
import type { CashCampaign } from "~/model/member/CashCampaign";
import type { PointResponse } from "~/model/member/PointResponse";
import { MemberRepository } from "~/repository/member/MemberRepository";

/** The member's points, and what they can be turned into. A sign-in loads them, and so does the start-up. */
export class GetPointProvider {
  /** The last balance; none after a failure. */
  pointResponse?: PointResponse;
  cashCampaign?: CashCampaign;
  private readonly repository = new MemberRepository();

  constructor() {
    makeAutoObservable<this, "repository">(this, {
      pointResponse: observableRef,
      cashCampaign: observableRef,
      repository: false,
    });
    onSignOut(() => this.resetData());
  }

  get point(): number {
    return this.pointResponse?.point ?? 0;
  }

  async getPoint(): Promise<void> {
    const answer = await this.repository.getPoint();
    runInAction(() => (this.pointResponse = answer));
  }

  /** Has the back end look up the member's card number. The app shows the one of the profile. */
  async getIdentityCardnumber(): Promise<void> {
    await this.repository.getCardNumber();
  }

  /** Loads the campaign; a failure leaves the one that is there. */
  async getCashCampaignId(): Promise<void> {
    const answer = await this.repository.getCashCampaign();
    if (answer) runInAction(() => (this.cashCampaign = answer));
  }

  private resetData(): void {
    this.pointResponse = undefined;
    this.cashCampaign = undefined;
  }
}
