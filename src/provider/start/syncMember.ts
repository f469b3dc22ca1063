import { when } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { inThisRun, read } from "~/core/read";
import { loadCode } from "~/core/retry";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { GetPointProvider } from "../member/GetPointProvider";
import { refreshMember } from "../profile/refreshMember";
import { firstPageFilled } from "./firstPageShown";

/** Brings what the app knows of a returning member up to date. */
export async function syncMember(): Promise<void> {
  const refreshed = refreshMember();
  if (!GlobalConfig.isLogin) await refreshed;
  // The start-up is still choosing the store, which most of what follows concerns.
  await inThisRun(when(() => GlobalConfig.storeId !== -1));
  await firstPageFilled();
  (await loadCode(() => import("../sign-in/onLoginComplete"))).onLoginComplete();
  if (!GlobalConfig.isLogin) return;

  const points = read(GetPointProvider);
  // Home may have asked already.
  void points.pointResponse.get();
  void points.cashCampaign.load();

  await refreshed;
  const isVerified = await MemberRepository.getUserState();
  if (isVerified !== undefined) GlobalConfig.setGreenTick(isVerified);
}
