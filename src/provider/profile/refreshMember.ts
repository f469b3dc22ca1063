import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { MemberRepository } from "~/repository/member/MemberRepository";

/** Fetches the signed-in member's profile anew. When that fails, the one that is held stays. */
export async function refreshMember(): Promise<void> {
  const profile = await MemberRepository.getUserProfile();
  if (profile) runInAction(() => (GlobalConfig.userInfoLoyalty = profile));
}
