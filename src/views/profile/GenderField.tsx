/*
 * Offers genders in a drop-down that works on the control of the host's form.
 */
import { observer } from "mobx-react-lite";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { DropDown } from "~/ui/form/DropDown";

/**
 * Each entry is both a value and the key of its label, so a new one needs a text too.
 */
export const GENDERS = ["male", "female", "other"];

interface Props {
  control: FormControl;
  genders?: string[];
}

export const GenderField = observer(function GenderField({ control, genders = GENDERS }: Props) {
  return (
    <DropDown
      control={control}
      label={text("gender")}
      hint={text("gender_select")}
      choices={genders.map(value => ({ value, label: text(value) }))}
    />
  );
});
