import { when } from "mobx";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { isOutdated } from "~/core/isOutdated";
import { read } from "~/core/read";
import { loadCode } from "~/core/retry";
import { StorageManager } from "~/core/storage/StorageManager";
import { withTexts } from "~/locale/AppTranslations";
import { application } from "~/locale/application";
import type { AppInfo } from "~/model/start/AppInfo";
import { connection } from "~/platform/network";
import { firstPageFilled } from "~/provider/start/firstPageShown";
import { InitAPIBloc } from "~/provider/start/InitAPIBloc";
import { ListStore } from "~/provider/store/ListStore";
import { navigator } from "~/ui/navigator/Navigator";
import { promotions } from "~/views/navigation/promotions";
import { chooseFirstStore, FIRST_OPEN } from "./chooseFirstStore";
import { showConnectionDialog } from "./showConnectionDialog";

/** From the splash to the first page that the shopper can use. */
export function startUp(): Promise<void> {
  return orTryAgain(async () => {
    navigator.preload((await StorageManager.checkHasKey(FIRST_OPEN)) ? "/home" : "/sign_in");
    if ((await connection()) !== "none") return reachFirstPage();
    if (GlobalConfig.storeId < 1) return false;
    void navigator.replaceAll("/home");
    return true;
  });
}

/** Whatever stops the start-up, the shopper can have it try again, as if there were a connection. */
async function orTryAgain(reachPage: () => Promise<boolean>): Promise<void> {
  try {
    if (await reachPage()) return;
  } catch (error) {
    reportError(error);
  }
  await languageIsKnown();
  void showConnectionDialog(() => orTryAgain(reachFirstPage));
}

/** False when the back end gives nothing to go on with. */
async function reachFirstPage(): Promise<boolean> {
  await languageIsKnown();
  const bloc = new InitAPIBloc();
  const isReady = await bloc.init();
  const { appInfo } = GlobalConfig;
  if (!isReady || !appInfo) return false;
  if (appInfo.maintainMode === 1) {
    void navigator.replaceAll("/maintain");
    return true;
  }

  // Until it knows better, the back end names the stores in Vietnamese.
  if (bloc.isNewDevice && GlobalConfig.languageCode !== "vi") await application.syncLanguage();
  else void firstPageFilled().then(() => application.syncLanguage());
  await read(ListStore).fetchListStore();
  if (!currentStore.storeList.data?.length) return false;

  if (await StorageManager.checkHasKey(FIRST_OPEN)) void syncMember(appInfo);
  if (await passVersionGate(appInfo)) await chooseFirstStore();
  return true;
}

/** Nobody waits for what there is of a member who isn't signed in any more. */
async function syncMember({ tokenValid }: AppInfo): Promise<void> {
  if (!tokenValid) await firstPageFilled();
  (await loadCode(() => import("~/provider/start/syncMember"))).syncMember();
}

/** Nothing is asked or said before. */
const languageIsKnown = () => when(() => GlobalConfig.languageCode !== "");

/** False when a newer version is asked for: then the release note goes on from here. */
async function passVersionGate(appInfo: AppInfo): Promise<boolean> {
  const { requireVersion, releaseNoteKey, releaseNoteRepeat } = appInfo;
  if (!isOutdated(requireVersion)) return true;

  const key = `release_note_key_${releaseNoteKey}`;
  const shown = await StorageManager.getObjectByKey(key);
  const count = typeof shown === "number" ? shown : 0;
  if (shown !== undefined && count >= releaseNoteRepeat) return true;

  const { showReleaseNote } = await withTexts(import("./showReleaseNote"));
  promotions().isAfterReleaseNote = true;
  await StorageManager.setStorage(key, count + 1);
  showReleaseNote();
  return false;
}
