/*
 * Lays out the profile fields over a ProfileForm that the caller creates and keeps. Each field is
 * bound to one of the form's controls, so typing changes the form directly and its isComplete
 * decides when the button is released. onSubmit therefore carries no values: the caller reads them
 * from the same form. The business note follows form.isBusiness.
 */
import { CircleCheck, CircleX } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { ProfileForm } from "~/provider/profile/ProfileForm";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { RegionFields } from "../address/RegionFields";
import { BirthDateField } from "../profile/BirthDateField";
import { BusinessFields } from "../profile/BusinessFields";
import { GenderField } from "../profile/GenderField";
import styles from "./SetupProfile.module.css";

interface Props {
  /**
   * Must be the same instance across renders, since it holds all that was typed; this component
   * keeps no copy.
   */
  form: ProfileForm;
  onSubmit: () => void;
}

/** A new member fills in its profile, and that of its business. */
export const SetupProfile = observer(function SetupProfile({ form, onSubmit }: Props) {
  return (
    <Form button={text("complete_profile")} isReady={form.isComplete} onSubmit={onSubmit}>
      <AccountCreated />
      <p>{text("complete_profile_guide")}</p>
      <TextField
        control={form.control("lastname")}
        label={text("lastname_input")}
        autoComplete="family-name"
      />
      <TextField
        control={form.control("firstname")}
        label={text("firstname_input")}
        autoComplete="given-name"
      />
      <GenderField control={form.control("gender")} />
      <BirthDateField control={form.control("dob")} />
      <TextField control={form.control("email")} label="Email" note={text("complete_profile_email_hint")} />
      <RegionFields regions={form.regions} />
      <BusinessFields form={form} />
      {form.isBusiness && <p className={styles.note}>{text("b2b_reg_note")}</p>}
    </Form>
  );
});

/**
 * Keeps its own state, so closing the notice leaves the fields alone. The choice lasts only while
 * the component is mounted: if the step is opened anew, the notice shows again.
 */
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
