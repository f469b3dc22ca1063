import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { readUserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { UserStatus } from "~/model/start/UserStatus";
import { sandbox } from "./sandbox";

/** Signs a member in while the app runs, in the place of whoever is. */
export async function signIn(phone: string): Promise<void> {
  const { registration, profile } = await sandbox.signIn(phone);
  runInAction(() => {
    GlobalConfig.setUserStatus(new UserStatus(new JsonReader(registration)));
    GlobalConfig.userInfoLoyalty = readUserInfoLoyalty(new JsonReader(profile));
  });
}
