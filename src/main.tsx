import { createRoot } from "react-dom/client";
import { loadCode } from "./core/retry";
import { settings } from "./core/settings";
import { StorageManager } from "./core/storage/StorageManager";
import { appTranslations } from "./locale/AppTranslations";
import { reportCrashes } from "./platform/crash";
import { sendServicesTo } from "./platform/service";
import { lightenStatusBar } from "./platform/statusBar";
import { followOtherWindows, listenForSignOut } from "./provider/sign-in/forcedSignOut";
import { firstPageShown } from "./provider/start/firstPageShown";
import "./style/fonts.css";
import "./style/global.css";
import { followWidth } from "./ui/appWidth";
import { listenForServiceOff } from "./ui/message/listenForServiceOff";
import { listenToBack } from "./ui/navigator/listenToBack";
import { navigator } from "./ui/navigator/Navigator";
import { App } from "./views/App";
import { startRoutes } from "./views/startRoutes";

const { crashDsn: dsn, sandbox, version: release } = settings;
const firstScreen = firstPageShown();
sendServicesTo(sandbox);
void reportCrashes({ dsn, sandbox, release, firstScreen });
void firstScreen.then(async () => {
  void loadCode(() => navigator.complete());
  // What needs them asks for them again where they can't be had now.
  appTranslations.complete().catch(() => {});
  // The engagement service tells of the tap that opened the app as soon as it starts.
  (await loadCode(() => import("./views/navigation/engagementClicks"))).followEngagementClicks();
  (await loadCode(() => import("./provider/start/startServices"))).startServices();
});

void lightenStatusBar();
listenForSignOut();
followOtherWindows();
listenForServiceOff();
listenToBack();
navigator.install(startRoutes, async () => (await import("./views/routes")).routes);
void navigator.push("/");

// The consent that is still missing is asked for once in every run.
void StorageManager.clearStorageByKey("showConsentDialog");
void appTranslations.loadStored();
const root = document.getElementById("root");
if (root) {
  followWidth(root);
  createRoot(root).render(<App />);
}
