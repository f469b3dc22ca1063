import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** Has the member's answer recorded. Where the back end doesn't take it, the member is told, and it is still open. */
export async function recordConsent(isAccepted: boolean): Promise<boolean> {
  const isRecorded = await behindLoading(() => MemberRepository.updateConsentLoyalty(isAccepted));
  if (isRecorded) GlobalConfig.setConsent(isAccepted);
  else AppSnackBar.showFlushbar(text("some_thing_wrong"));
  return isRecorded;
}
