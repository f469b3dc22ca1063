import { runInAction } from "mobx";
import { sameMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { type Changes, savedMember } from "~/repository/member/savedMember";

/**
 * Fetches the signed-in member's profile anew. When that fails, the one that is held stays, with what has just been
 * changed of it.
 */
export async function refreshMember(changes?: Changes): Promise<void> {
  const isSame = sameMember();
  const profile = await MemberRepository.getUserProfile();
  if (!isSame()) return;
  const { userInfoLoyalty: held } = GlobalConfig;
  if (profile) runInAction(() => (GlobalConfig.userInfoLoyalty = profile));
  else if (changes && held) {
    runInAction(() => (GlobalConfig.userInfoLoyalty = { ...held, ...changes }));
    await savedMember.change(changes);
  }
}
