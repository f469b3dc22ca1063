import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { readUserInfoLoyalty, type UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { savedMember } from "~/repository/member/savedMember";
import { GetPointProvider } from "../member/GetPointProvider";
import { forgetMember } from "./forgetMember";
import { lastUsername } from "./lastUsername";
import { onLoginComplete } from "./onLoginComplete";

/**
 * Makes the owner of a token the signed-in member, and lets the features know. All or nothing: what can fail comes
 * first, and then leaves the app as it was.
 */
export async function signInMember(token: SignInToken, username: string): Promise<UserInfoLoyalty> {
  const profile = readUserInfoLoyalty(new JsonReader(token.user_profile));
  await forgetMember();
  await savedMember.saveUserInfo(token.user_profile, token.access_token);
  await StorageManager.setStorage("USERNAME", username);
  await StorageManager.setStorage("first_time_open", 1);
  runInAction(() => {
    GlobalConfig.updateToken(token.access_token);
    GlobalConfig.userInfoLoyalty = profile;
    GlobalConfig.userInfo = undefined;
  });
  lastUsername().name = username;

  const points = read(GetPointProvider);
  void points.pointResponse.load();
  void points.cashCampaign.load();
  // The back end looks it up for itself: the app shows the one of the profile.
  void MemberRepository.getCardNumber();
  onLoginComplete();
  return profile;
}
