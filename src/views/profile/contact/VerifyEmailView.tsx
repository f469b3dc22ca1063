import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import type { Confirmed } from "~/views/pages";
import { ContactChange } from "./ContactChange";
import { emailControl } from "./emailControl";

/** A member confirms the e-mail address that the chain has, or gives another one. */
export const VerifyEmailView = observer(function VerifyEmailView({ confirm }: Confirmed) {
  const [email] = useState(() => emailControl(GlobalConfig.userInfoLoyalty?.email));
  return (
    <ContactChange
      type="emailAdd"
      confirm={confirm}
      control={email}
      title={text("update_email")}
      label={text("update_email_subtitle")}
      button={text("update_button")}
      guideText={text("verify_email_guide_text")}
      isKnown
    />
  );
});
