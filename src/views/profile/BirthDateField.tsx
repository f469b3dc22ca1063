import { CalendarDays } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/formatTime";
import { chooseDate } from "~/ui/date/chooseDate";
import { PickField } from "~/ui/form/PickField";

const MINIMUM_AGE = 16;

interface Props {
  control: FormControl;
  /** The last day that can be chosen. */
  latest?: string;
  /** What the member should know, below the field. */
  note?: string;
}

/** A birth date can be given once. */
export const BirthDateField = observer(function BirthDateField(props: Props) {
  const { control, latest = yearsAgo(MINIMUM_AGE), note } = props;
  const date = control.value.slice(0, "1990-05-07".length);
  const choose = async () => {
    const start = date || yearsAgo(MINIMUM_AGE);
    const chosen = await chooseDate({ title: text("dob_select"), earliest: "1900-01-01", latest, start });
    if (chosen) control.setValue(`${chosen}T00:00:00.000`);
  };
  return (
    <PickField
      control={control}
      label={text("dob_select")}
      hint={text("choose_your_date")}
      shown={dayOf(control.value)}
      icon={<CalendarDays size={20} />}
      note={note}
      onClick={choose}
    />
  );
});

/** This day of an earlier year. */
function yearsAgo(years: number): string {
  const today = new Date();
  const parts = [today.getFullYear() - years, today.getMonth() + 1, today.getDate()];
  return parts.map(part => `${part}`.padStart(2, "0")).join("-");
}
