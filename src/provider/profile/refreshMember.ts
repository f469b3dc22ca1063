import { MemberRepository } from "~/repository/member/MemberRepository";
import { setMember } from "./setMember";

/** Fetches the signed-in member's profile anew. When that fails, the one that is held stays. */
export async function refreshMember(): Promise<void> {
  const profile = await new MemberRepository().getUserProfile();
  if (profile) setMember(profile);
}
