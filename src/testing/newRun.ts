import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { thisRun } from "~/core/thisRun";

const atStart = { ...thisRun };

/** Forgets what the app knew, as if it had just been opened. What is stored on the phone stays. */
export function newRun(): void {
  Object.assign(thisRun, atStart);
  runInAction(() =>
    Object.assign(GlobalConfig, {
      userStatus: undefined,
      appInfo: undefined,
      userInfoLoyalty: undefined,
      userInfo: undefined,
      storeId: -1,
      languageCode: "",
    }),
  );
}
