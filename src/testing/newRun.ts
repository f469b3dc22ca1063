import { runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { thisRun } from "~/core/thisRun";

const atStart = { ...thisRun };

/**
 * Forgets what the app knew, as if it had just been opened. What is stored on the phone stays. A store that it will be
 * in anyway may be there at once: the holders of the run before are still there, and would follow each change.
 */
export function newRun(storeId = -1): void {
  Object.assign(thisRun, atStart);
  const nobody = { userInfoLoyalty: undefined, userInfo: undefined };
  const unregistered = { userStatus: undefined, appInfo: undefined };
  runInAction(() => Object.assign(GlobalConfig, nobody, unregistered, { storeId, languageCode: "" }));
}
