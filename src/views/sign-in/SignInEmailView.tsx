import { Mail } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type FormEvent, useEffect, useId, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { isValidEmail } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { continueWithEmail } from "~/provider/sign-in/continueWithEmail";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { emailNotRegistered } from "./registerDialogs";
import styles from "./SignInEmailView.module.css";
import form from "./signInForm.module.css";

/** Signs a member in who knows the account by its e-mail address. */
export const SignInEmailView = observer(function SignInEmailView() {
  /** Nothing until the first letter is typed. */
  const [email, setEmail] = useState<string>();
  const id = useId();
  const isEmail = isValidEmail(email ?? "");
  const isWrong = email !== undefined && !isEmail;

  useEffect(() => appAnalytics.logLoyaltyNewEventSystem("012.000", "load_page_sign_in_email"), []);

  const submit = async (event: FormEvent) => {
    event.preventDefault();
    if (email && !(await continueWithEmail(email))) void emailNotRegistered();
  };

  return (
    <>
      <AppBar title={text("sign_in_email_title")} />
      <form className={form.form} noValidate onSubmit={submit}>
        <label htmlFor={id} className={form.label}>
          {text("input_email_guide")}
        </label>
        <div className={styles.field} data-wrong={isWrong || undefined}>
          <Mail size={20} aria-hidden />
          <input
            id={id}
            // biome-ignore lint/a11y/noAutofocus: the address is all that this page asks for.
            autoFocus
            type="email"
            autoComplete="email"
            placeholder={text("input_here")}
            aria-invalid={isWrong}
            value={email ?? ""}
            onChange={event => setEmail(event.target.value)}
          />
        </div>
        {isWrong && (
          <p className={form.error} role="alert">
            {text(email ? "email_incorrect" : "email_invalid")}
          </p>
        )}
        <PrimaryButton disabled={!isEmail}>{text("continue")}</PrimaryButton>
      </form>
    </>
  );
});
