/*
 * Sets up ContactChange for replacing a confirmed address, with the present one shown above the
 * field. The PIN, the sending and the check of the code all happen in there.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import type { Confirmed } from "~/views/pages";
import { ContactChange } from "./ContactChange";
import { emailControl } from "./emailControl";

/** A member takes another e-mail address in the place of a confirmed one. */
export const ChangeEmailView = observer(function ChangeEmailView({ confirm }: Confirmed) {
  // Made once by the initializer, so what is typed survives each new drawing.
  const [email] = useState(() => emailControl());
  return (
    <ContactChange
      type="emailChange"
      confirm={confirm}
      control={email}
      title={text("change_email")}
      label={text("change_email_subtitle2")}
      button={text("change")}
      guideText={text("change_email_guide_text")}
    >
      <p>
        {text("change_email_subtitle")} <b>{GlobalConfig.userInfoLoyalty?.email}</b>
      </p>
    </ContactChange>
  );
});
