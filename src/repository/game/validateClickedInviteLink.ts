import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";

/** Tells the back end who shared which invite link. False when it didn't take it; the link works all the same. */
export async function validateClickedInviteLink(attributionId: string, inviteLink: string): Promise<boolean> {
  const record = { appsflyer_uid: attributionId, af_referrer_uid: "", share_link: inviteLink, type: 0 };
  const headers = { "Content-Type": "application/json" };
  try {
    const url = GlobalConfig.getAPIUrl("game/gameinvite/index");
    return ApiResponse.isSuccess((await http.post(url, { headers, body: JSON.stringify(record) })).body);
  } catch {
    return false;
  }
}
