import { mainApi } from "~/core/mainApi";

/** Tells the back end who shared which invite link. False when it didn't take it; the link works all the same. */
export async function validateClickedInviteLink(attributionId: string, inviteLink: string): Promise<boolean> {
  const record = { appsflyer_uid: attributionId, af_referrer_uid: "", share_link: inviteLink, type: 0 };
  return (await mainApi.post("game/gameinvite/index", record, () => true, { as: "json" })) ?? false;
}
