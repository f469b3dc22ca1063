import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { ProfileForm } from "~/provider/profile/ProfileForm";
import { DropDown } from "~/ui/form/DropDown";

const GENDERS = ["male", "female", "other"];

export const GenderField = observer(function GenderField({ form }: { form: ProfileForm }) {
  return (
    <DropDown
      control={form.control("gender")}
      label={text("gender")}
      hint={text("gender_select")}
      choices={GENDERS.map(value => ({ value, label: text(value) }))}
    />
  );
});
