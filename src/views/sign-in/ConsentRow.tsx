/*
 * Keeps no state of its own: `checked` and `onChange` go straight on to `CheckRow`, so whoever
 * shows the row holds the answer. The button inside opens `/consent_info` and passes `login` as
 * the origin.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { CheckRow } from "~/ui/CheckRow";
import { navigator } from "~/ui/navigator/Navigator";

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The agreement to the use of personal data. */
export const ConsentRow = observer(function ConsentRow(props: Props) {
  return (
    <CheckRow {...props}>
      {text("acc_consent_info_prefix")}{" "}
      <button type="button" onClick={() => navigator.push("/consent_info", { from_view: "login" })}>
        {text("acc_consent_info")}
      </button>
    </CheckRow>
  );
});
