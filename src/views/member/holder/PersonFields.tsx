/*
 * Draws the personal fields that the registration pages have in common. It keeps no state: each
 * field is bound to a control of the form passed in, so the page that owns the form has the input
 * at hand when it submits.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { CardHolderForm } from "~/provider/member/CardHolderForm";
import { TextField } from "~/ui/form/TextField";
import { BirthDateField } from "~/views/profile/BirthDateField";
import { GenderField } from "~/views/profile/GenderField";

/** The card service knows no others. */
const GENDERS = ["male", "female"];

interface Props {
  form: CardHolderForm;
  /** Whether it has a field of its own. */
  hasMiddleName?: boolean;
}

/** The name, the birthday and the gender of a card's holder. */
export const PersonFields = observer(function PersonFields({ form, hasMiddleName }: Props) {
  // Without a field for the middle name the last name gets another label, as it then has to hold
  // both. The latest birthday is the last day of the previous year: in 2025 that is 2024-12-31.
  return (
    <>
      <TextField
        control={form.control("lastname")}
        label={text(hasMiddleName ? "personal_account_last_name" : "acc_setting_last_name")}
        autoCapitalize="words"
        autoComplete="family-name"
        maxLength={40}
      />
      {hasMiddleName && (
        <TextField
          control={form.control("middlename")}
          label={text("personal_account_middle_name")}
          autoCapitalize="words"
          autoComplete="additional-name"
          maxLength={40}
        />
      )}
      <TextField
        control={form.control("firstname")}
        label={text("personal_account_first_name")}
        autoCapitalize="words"
        autoComplete="given-name"
        maxLength={40}
      />
      <BirthDateField control={form.control("dob")} latest={`${new Date().getFullYear() - 1}-12-31`} />
      <GenderField control={form.control("gender")} genders={GENDERS} />
    </>
  );
});
