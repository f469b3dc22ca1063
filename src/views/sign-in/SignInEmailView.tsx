/*
 * Keeps one e-mail control for the life of the view, and its validity decides when the button is
 * ready. Submitting passes the address to `continueWithEmail`, and a false answer opens the
 * not-registered dialog while this page stays beneath it.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { continueWithEmail } from "~/provider/sign-in/continueWithEmail";
import { AppBar } from "~/ui/AppBar";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { emailNotRegistered } from "./registerDialogs";

/** Signs a member in who knows the account by its e-mail address. */
export const SignInEmailView = observer(function SignInEmailView() {
  // The initializer function matters: a control built in the render body would be replaced at each
  // render and lose the typed address.
  const [email] = useState(
    () => new FormControl("email", { kind: "email", isNeeded: true, missingKey: "email_invalid" }),
  );
  useEffect(() => appAnalytics.logLoyaltyNewEventSystem("012.000", "load_page_sign_in_email"), []);

  const submit = async () => {
    if (!(await continueWithEmail(email.value))) void emailNotRegistered();
  };
  return (
    <>
      <AppBar title={text("sign_in_email_title")} />
      <Form
        guide={text("input_email_guide")}
        button={text("continue")}
        isReady={email.isRight}
        onSubmit={submit}
      >
        <TextField control={email} label="Email" hint={text("input_here")} autoFocus />
      </Form>
    </>
  );
});
