import { text } from "~/locale/AppTranslations";
import { openSignIn } from "~/ui/openSignIn";
import { ask } from "./ask";

/** Asks a guest to sign in for what only a member can do, and leads there afterwards. */
export async function appRequestLogin(message: string, wanted?: () => unknown): Promise<void> {
  const answers = { close: text("close"), signIn: text("acc_login_form_label") };
  const answer = await ask({ title: text("attention"), message, answers, tapOutside: true });
  if (answer === "signIn") openSignIn(wanted);
}
