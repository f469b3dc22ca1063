import { CircleCheck, CircleX } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { isValidEmail } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { ProfileForm } from "~/provider/profile/ProfileForm";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { BirthDateField } from "../profile/BirthDateField";
import { BusinessFields } from "../profile/BusinessFields";
import fields from "../profile/fields.module.css";
import { GenderField } from "../profile/GenderField";
import { ProfileTextField } from "../profile/ProfileTextField";
import { RegionFields } from "../profile/RegionFields";
import styles from "./SetupProfile.module.css";

interface Props {
  form: ProfileForm;
  canEditEmail: boolean;
  onSubmit: () => void;
}

/** A new member fills in its profile, and that of its business. */
export const SetupProfile = observer(function SetupProfile({ form, canEditEmail, onSubmit }: Props) {
  const email = form.control("email");
  const isEmailWrong = email.value !== "" && !isValidEmail(email.value);
  return (
    <div className={styles.page}>
      <AccountCreated />
      <div className={styles.fields}>
        <p>{text("complete_profile_guide")}</p>
        <ProfileTextField
          control={form.control("firstname")}
          label={text("firstname_input")}
          autoComplete="given-name"
        />
        <ProfileTextField
          control={form.control("lastname")}
          label={text("lastname_input")}
          autoComplete="family-name"
        />
        <GenderField form={form} />
        <BirthDateField form={form} />
        <div>
          <ProfileTextField
            control={email}
            label="Email"
            type="email"
            autoComplete="email"
            disabled={!canEditEmail}
            aria-invalid={isEmailWrong}
          />
          <p className={fields.hint}>{text("complete_profile_email_hint")}</p>
          {isEmailWrong && (
            <p className={fields.error} role="alert">
              {text("email_incorrect")}
            </p>
          )}
        </div>
        <RegionFields regions={form.regions} />
        <BusinessFields form={form} />
        {form.isBusiness && <p className={styles.note}>{text("b2b_reg_note")}</p>}
        <PrimaryButton disabled={!form.isComplete} onPress={onSubmit}>
          {text("complete_profile")}
        </PrimaryButton>
      </div>
    </div>
  );
});

const AccountCreated = observer(function AccountCreated() {
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <div className={styles.created} role="status">
      <CircleCheck size={22} color="#4caf50" />
      <p>{text("account_created")}</p>
      <button type="button" aria-label={text("close")} onClick={() => setShown(false)}>
        <CircleX size={20} />
      </button>
    </div>
  );
});
