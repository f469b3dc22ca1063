import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { type Changes, savedMember } from "~/repository/member/savedMember";

/**
 * Fetches the signed-in member's profile anew. When that fails, the one that is held stays, with what has just been
 * changed of it.
 */
export async function refreshMember(changes?: Changes): Promise<void> {
  const profile = await MemberRepository.getUserProfile();
  const { userInfoLoyalty: held } = GlobalConfig;
  if (profile) runInAction(() => (GlobalConfig.userInfoLoyalty = profile));
  else if (changes && held) {
    runInAction(() => (GlobalConfig.userInfoLoyalty = { ...held, ...changes }));
    await savedMember.change(changes);
  }
}
