/*
 * Leads a member through two steps on one page: giving the present PIN, then choosing a new one.
 * The verified PIN is kept in a `PinChange`, whose presence moves the page to the second step and
 * which later sends the new PIN.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { PinChange } from "~/provider/profile/PinChange";
import { AppBar } from "~/ui/AppBar";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { successDialog } from "~/ui/dialog/messageDialogs";
import { useClose } from "~/ui/navigator/entryContext";
import { NewPinForm } from "~/views/sign-in/NewPinForm";
import { VerifyPinBeforeActionView } from "~/views/sign-in/VerifyPinBeforeActionView";

/** A member gives the PIN, and chooses another one. */
export const ChangePinView = observer(function ChangePinView() {
  const [change, setChange] = useState<PinChange>();
  const close = useClose();
  const changeTo = async (newPin: string) => {
    // `dataOrTell` gives nothing usable after a failure; the page then stays open on the second
    // step.
    const isChanged = change && dataOrTell(await behindLoading(() => change.to(newPin)));
    if (!isChanged) return;
    // This page goes first, so the success dialog stands over the page that it was opened from.
    close();
    successDialog({ title: text("successfully_changed"), message: text("successfully_changed_content") });
  };
  return (
    <>
      <AppBar title={text("change_pin")} />
      {change === undefined ? (
        <VerifyPinBeforeActionView
          title={text("change_pin_guide")}
          hideForgotPin
          showPinToggle
          onVerified={(_, { pin }) => setChange(new PinChange(pin))}
        />
      ) : (
        <NewPinForm
          guide={text("please_input_new_pin")}
          oldPin={change.oldPin}
          repetition={{ title: text("change_pin") }}
          onRepeated={changeTo}
        />
      )}
    </>
  );
});
