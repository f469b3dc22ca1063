/*
 * Puts a profile into the global state and the profile provider within one MobX action, so
 * reactions run only once both have been given it.
 */
import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ProfileUserInfoProvider } from "./ProfileUserInfoProvider";

/** Makes a profile that of the signed-in member, everywhere. */
export function setMember(profile: UserInfoLoyalty): void {
  runInAction(() => {
    GlobalConfig.userInfoLoyalty = profile;
    read(ProfileUserInfoProvider).updateUserInfo(profile);
  });
}
