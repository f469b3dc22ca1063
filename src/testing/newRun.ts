import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { endRun } from "~/core/read";

/** Forgets what the app knew, as if it had just been opened. What is stored on the phone stays. */
export function newRun(): void {
  endRun();
  const nobody = { userInfoLoyalty: undefined, userInfo: undefined };
  const unregistered = { userStatus: undefined, appInfo: undefined };
  runInAction(() => Object.assign(GlobalConfig, nobody, unregistered, { storeId: -1, languageCode: "" }));
}
