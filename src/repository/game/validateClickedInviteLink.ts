import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";

/** Tells the back end who shared which invite link. Nobody waits for what it makes of it. */
export async function validateClickedInviteLink(attributionId: string, inviteLink: string): Promise<void> {
  const record = { appsflyer_uid: attributionId, af_referrer_uid: "", share_link: inviteLink, type: 0 };
  const headers = { "Content-Type": "application/json" };
  try {
    await http.post(GlobalConfig.getAPIUrl("game/gameinvite/index"), {
      headers,
      body: JSON.stringify(record),
    });
  } catch {
    // The invite link works without it.
  }
}
