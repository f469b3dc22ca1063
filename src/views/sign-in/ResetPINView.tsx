/*
 * Hands the request code and username through NewPinForm to the page that repeats the PIN; with
 * isResetPIN set, that page sends the reset itself, so no onRepeated is given.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { NewPinForm } from "./NewPinForm";

export interface ResetPINProps {
  pinResetRequestCode: string;
  username?: string;
}

/** A member who forgot the PIN chooses a new one. */
export const ResetPINView = observer(function ResetPINView(props: ResetPINProps) {
  return (
    <>
      <AppBar title={text("reset_pin")} />
      <NewPinForm guide={text("please_input_new_pin")} repetition={{ ...props, isResetPIN: true }} />
    </>
  );
});
