import { ApiResponse } from "~/core/ApiResponse";
import { MemberRepository } from "~/repository/member/MemberRepository";

/** The member's points, and what they can be turned into. A sign-in loads them, and so does the start-up. */
export class GetPointProvider {
  /** The balance in the current store. */
  readonly pointResponse = new ApiResponse(MemberRepository.getPoint, ["store", "members-only"]);
  readonly cashCampaign = new ApiResponse(MemberRepository.getCashCampaign, ["members-only"]);

  get point(): number {
    return this.pointResponse.data?.point ?? 0;
  }
}
