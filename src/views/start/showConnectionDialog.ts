import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import { ask } from "~/ui/dialog/ask";

/** Nothing goes on without the back end: the shopper tries again or leaves. */
export async function showConnectionDialog(retry: () => void): Promise<void> {
  const answer = await ask({
    title: text("no_internet"),
    message: text("check_connect_and_retry"),
    answers: { exit: text("exit"), retry: text("retry") },
    back: false,
  });
  if (answer === "retry") retry();
  else if (answer === "exit") exitApp();
}
