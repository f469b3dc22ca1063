import { text } from "~/locale/AppTranslations";
import { wakeUpAccount } from "~/provider/sign-in/wakeUpAccount";
import { ask } from "~/ui/dialog/ask";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { navigator } from "~/ui/navigator/Navigator";

/** The member has an account already: it can only get a new PIN. */
export async function cannotRegister(username: string | undefined): Promise<void> {
  const answer = await ask({
    title: text("sign_in_cannot_register"),
    message: text("sign_in_cannot_register_subtitle"),
    answers: { close: text("sign_in_close"), recover: text("sign_in_recover_pin") },
  });
  if (answer === "recover") void navigator.push("/recovery_account", { username });
}

/** The member has an account of the till: the code that was just sent leads to its first PIN. */
export function createFirstPin(): void {
  void customGeneralDialog({
    title: text("sign_in_first_pin"),
    message: text("sign_in_first_pin_subtitle"),
    button: text("sign_in_enter_code"),
  });
}

/** No account has the e-mail address. With a phone number there will be one. */
export async function emailNotRegistered(): Promise<void> {
  const answers = { close: text("close"), register: text("register") };
  const answer = await ask({ message: text("email_not_registered"), answers });
  if (answer === "register") void navigator.push("/sign_in");
}

/** The account slept for a year: a code wakes it up. A refusal is shown over the question, which stays. */
export async function continueRegister(member: { username: string; phoneNumber: string }): Promise<void> {
  let otpRefText: string | undefined;
  await ask({
    title: text("sign_in_continue_register"),
    message: text("continue_register"),
    answers: { close: text("close"), confirm: text("confirm") },
    async onAnswer(answer) {
      if (answer === "confirm") otpRefText = await wakeUpAccount(member.username);
      return answer === "close" || otpRefText !== undefined;
    },
  });
  if (otpRefText !== undefined)
    void navigator.push("/register_by_otp", { ...member, otpRefText, accountOver365: true });
}

/** Whether a new member wants to fill in the profile later. */
export async function confirmSkip(): Promise<boolean> {
  const answer = await ask({
    title: text("confirm_skip"),
    message: text("content_confirm_skip"),
    answers: { close: text("close"), confirm: text("confirm") },
  });
  return answer === "confirm";
}
