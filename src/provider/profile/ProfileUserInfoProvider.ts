import { makeAutoObservable, observableRef } from "mobx";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";

/** The member's profile as the profile and account screens show it. */
export class ProfileUserInfoProvider {
  userInfo?: UserInfoLoyalty;

  constructor() {
    makeAutoObservable(this, { userInfo: observableRef });
  }

  updateUserInfo(profile: UserInfoLoyalty | undefined): void {
    if (profile) this.userInfo = profile;
  }
}
