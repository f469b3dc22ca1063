import { reaction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { oncePerRun, untilRunEnds } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { popUpAtHome, shopperIsHome } from "~/views/home/shopperIsHome";
import { appRequestConsent } from "./appRequestConsent";
import { recordConsent } from "./recordConsent";

/** From now on, asks each member who hasn't agreed to the use of personal data, once in a run, when they are at home. */
export const followConsent = oncePerRun(() => {
  const askWhenDue = (isDue: boolean) => void (isDue && request().catch(reportError));
  untilRunEnds(reaction(isMissing, askWhenDue, { fireImmediately: true }));
});

function isMissing(): boolean {
  const { isLogin, appInfo, userInfoLoyalty } = GlobalConfig;
  return isLogin && appInfo?.showConsent === true && userInfoLoyalty?.isAcceptConsent === false;
}

async function request(): Promise<void> {
  await shopperIsHome();
  if (!isMissing() || (await StorageManager.getObjectByKey("showConsentDialog"))) return;
  await popUpAtHome();
  const isAccepted = await appRequestConsent();
  if (isAccepted !== undefined) await recordConsent(isAccepted);
}
