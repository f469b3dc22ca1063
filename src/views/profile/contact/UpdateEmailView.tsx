import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { Confirmed } from "~/views/pages";
import { ContactChange } from "./ContactChange";
import { emailControl } from "./emailControl";

/** A member without an e-mail address gives one. */
export const UpdateEmailView = observer(function UpdateEmailView({ confirm }: Partial<Confirmed>) {
  const [email] = useState(() => emailControl());
  return (
    <ContactChange
      type="emailAdd"
      confirm={confirm}
      control={email}
      title={text("update_email")}
      label={text("update_email_subtitle")}
      button={text("update_button")}
      guideText={text("update_email_guide_text")}
    />
  );
});
