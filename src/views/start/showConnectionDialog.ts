import { when } from "mobx";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import { ask } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";

/**
 * Nothing goes on without the back end: the shopper tries again or leaves. Where there was no connection, it goes on by
 * itself as soon as there is one.
 */
export async function showConnectionDialog(retry: () => void): Promise<void> {
  const connectivity = read(ConnectivityService);
  const isOffline = await connectivity.check();
  const answering = ask({
    title: isOffline ? text("no_internet") : undefined,
    message: text(isOffline ? "check_connect_and_retry" : "some_thing_wrong"),
    answers: { exit: text("exit"), retry: text("retry") },
    back: false,
  });
  const dialog = navigator.stack.at(-1);
  const isBack = when(() => isOffline && !connectivity.isOffline);
  void isBack.then(
    () => dialog && navigator.close(dialog, "retry"),
    () => {},
  );
  const answer = await answering;
  isBack.cancel();
  if (answer === "retry") retry();
  else if (answer === "exit") exitApp();
}
