import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { changePin } from "~/provider/profile/changePin";
import { AppBar } from "~/ui/AppBar";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { successDialog } from "~/ui/dialog/messageDialogs";
import { useClose } from "~/ui/navigator/entryContext";
import { NewPinForm } from "~/views/sign-in/NewPinForm";
import { VerifyPinBeforeActionView } from "~/views/sign-in/VerifyPinBeforeActionView";

/** A member gives the PIN, and chooses another one. */
export const ChangePinView = observer(function ChangePinView() {
  const [oldPin, setOldPin] = useState<string>();
  const close = useClose();
  const change = async (newPin: string) => {
    if (oldPin === undefined) return;
    const isChanged = dataOrTell(await behindLoading(() => changePin(oldPin, newPin)));
    if (!isChanged) return;
    close();
    successDialog({ title: text("successfully_changed"), message: text("successfully_changed_content") });
  };
  return (
    <>
      <AppBar title={text("change_pin")} />
      {oldPin === undefined ? (
        <VerifyPinBeforeActionView
          title={text("change_pin_guide")}
          hideForgotPin
          showPinToggle
          onVerified={(_, { pin }) => setOldPin(pin)}
        />
      ) : (
        <NewPinForm
          guide={text("please_input_new_pin")}
          oldPin={oldPin}
          repetition={{ title: text("change_pin") }}
          onRepeated={change}
        />
      )}
    </>
  );
});
