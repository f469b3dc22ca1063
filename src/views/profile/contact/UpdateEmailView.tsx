/*
 * Sets up ContactChange for adding an e-mail address, either typed from nothing or already known.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { Confirmed } from "~/views/pages";
import { ContactChange } from "./ContactChange";
import { emailControl } from "./emailControl";

/**
 * The confirmation may be left out; ContactChange then asks for the PIN first.
 */
interface Props extends Partial<Confirmed> {
  /** An address that only needs its code. */
  known?: string;
}

/** A member without a confirmed e-mail address gives one. */
export const UpdateEmailView = observer(function UpdateEmailView({ confirm, known }: Props) {
  // The known address fills the field at the first drawing only. A later change of the prop
  // doesn't reach the control.
  const [email] = useState(() => emailControl(known));
  return (
    <ContactChange
      type="emailAdd"
      confirm={confirm}
      control={email}
      title={text("update_email")}
      label={text("update_email_subtitle")}
      button={text("update_button")}
      guideText={text(known ? "verify_email_guide_text" : "update_email_guide_text")}
      isKnown={Boolean(known)}
    />
  );
});
