import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { thisRun } from "~/core/thisRun";
import { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { Refusal, SignInToken } from "~/model/sign-in/signInAnswers";
import { savedMember } from "~/repository/member/savedMember";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { navigator } from "~/ui/navigator/Navigator";
import { GetPointProvider } from "../member/GetPointProvider";
import { setMember } from "../profile/setMember";
import { onLoginComplete } from "./onLoginComplete";

/** Signs the member in and opens the shop. Gives the back end's refusal, if that is what comes. */
export async function signInWithPin(username: string, pin: string): Promise<Refusal | undefined> {
  showLoading();
  navigator.preload("/home");
  try {
    const answer = await new SignInRepository().getToken(username, pin);
    if (!answer || !("access_token" in answer)) return answer;
    await keepMember(answer, username);
  } catch {
    showSomethingWrong();
    return undefined;
  } finally {
    hideLoading();
  }
  const points = read(GetPointProvider);
  points.getPoint();
  points.getIdentityCardnumber();
  points.getCashCampaignId();
  onLoginComplete();
  void navigator.replaceAll("/home");
  return undefined;
}

/** All or nothing: what can fail comes first, and then leaves the app as it was. */
async function keepMember(token: SignInToken, username: string): Promise<void> {
  const profile = new UserInfoLoyalty(new JsonReader(token.user_profile));
  await savedMember.saveUserInfo(token.user_profile, token.access_token);
  await StorageManager.setStorage("USERNAME", username);
  await StorageManager.setStorage("first_time_open", 1);
  GlobalConfig.updateToken(token.access_token);
  setMember(profile);
  thisRun.fallbackUsername = username;
}
