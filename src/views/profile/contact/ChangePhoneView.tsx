/*
 * Sets up ContactChange for a new phone number, with the present one shown above the field. The
 * steps themselves run in there.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { formatPhone } from "~/locale/format";
import type { Confirmed } from "~/views/pages";
import { ContactChange } from "./ContactChange";

/** A member takes another phone number. */
export const ChangePhoneView = observer(function ChangePhoneView({ confirm }: Confirmed) {
  // The kind matters beyond the input: ContactChange looks at it to store the result as a phone
  // number and not as an e-mail address.
  const [phone] = useState(
    () => new FormControl("phone", { kind: "phone", isNeeded: true, wrongKey: "welcome_input_wrong" }),
  );
  // An empty string stands in where no member is held.
  const current = GlobalConfig.userInfoLoyalty?.phone ?? "";
  return (
    <ContactChange
      type="phone"
      confirm={confirm}
      control={phone}
      title={text("change_mobile_number")}
      label={text("change_phone_subtitle2")}
      button={text("change")}
      guideText={text("change_phone_otp_guide")}
    >
      <p>
        {text("change_phone_subtitle")} <b>{formatPhone(current) ?? current}</b>
      </p>
    </ContactChange>
  );
});
