import { runInAction } from "mobx";
import { onTestFinished } from "vitest";
import { render } from "vitest-browser-react";
import { settings } from "~/core/settings";
import { appTranslations } from "~/locale/AppTranslations";
import { sendServicesTo } from "~/platform/service";
import { listenForSignOut } from "~/provider/sign-in/forcedSignOut";
import "~/style/fonts.css";
import "~/style/global.css";
import { listenForServiceOff } from "~/ui/message/listenForServiceOff";
import { messageList } from "~/ui/message/messageList";
import { navigator } from "~/ui/navigator/Navigator";
import { App } from "~/views/App";
import type { Argument, PageName } from "~/views/pages";
import { routes } from "~/views/routes";

sendServicesTo(settings.sandbox);
listenForSignOut();
listenForServiceOff();

/** Opens a page as the lowest one of the app, in Vietnamese. A page that asks the back ends needs `startApp` before. */
export async function openPage<N extends PageName>(name: N, ...argument: Argument<N>): Promise<void> {
  await appTranslations.load("vi");
  runInAction(() => (navigator.entries = []));
  navigator.install(routes);
  void navigator.push(name, ...argument);
  // Nothing lies over the next test's page, and whoever still waits for a page or a dialog goes on before it.
  onTestFinished(() => {
    messageList.closeAll();
    for (const entry of navigator.stack) navigator.close(entry);
  });
  await render(<App />);
}
