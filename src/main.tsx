import { createRoot } from "react-dom/client";
import { settings } from "./core/settings";
import { appTranslations } from "./locale/AppTranslations";
import { sendServicesTo } from "./platform/service";
import "./style/fonts.css";
import "./style/global.css";
import { listenToBack } from "./ui/navigator/listenToBack";
import { navigator } from "./ui/navigator/Navigator";
import { App } from "./views/App";
import { routes } from "./views/routes";

sendServicesTo(settings.sandbox);
navigator.install(routes, "/home");
listenToBack();

// Nothing is drawn before its words are there.
await appTranslations.loadStored();
createRoot(document.getElementById("root")!).render(<App />);
void navigator.push("/");
