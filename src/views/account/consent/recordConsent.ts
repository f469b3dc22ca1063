import { GlobalConfig } from "~/core/GlobalConfig";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";

/** Has the member's answer recorded. Where the back end doesn't take it, the member is told, and it is still open. */
export async function recordConsent(isAccepted: boolean): Promise<boolean> {
  const isRecorded = await behindLoading(() => MemberRepository.updateConsentLoyalty(isAccepted));
  if (isRecorded) GlobalConfig.setConsent(isAccepted);
  else showSomethingWrong();
  return isRecorded;
}
