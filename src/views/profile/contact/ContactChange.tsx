import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { sendIdentityCode } from "~/provider/profile/identityCodes";
import { takeContact } from "~/provider/profile/takeContact";
import { AppBar } from "~/ui/AppBar";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { successToast } from "~/ui/message/toasts";
import { useClose } from "~/ui/navigator/entryContext";
import { VerifyPinBeforeActionView } from "~/views/sign-in/VerifyPinBeforeActionView";
import { VerifyOTPView } from "./VerifyOTPView";

interface Props {
  type: "phone" | "emailChange" | "emailAdd";
  /** Whether the member has just confirmed who they are. */
  confirm?: boolean;
  /** Takes the new phone number or address. */
  control: FormControl;
  title: string;
  label: string;
  button: string;
  /** What the code is asked for with. */
  guideText: string;
  /** Whether the control has an address that only needs its code. Another one can still take its place. */
  isKnown?: boolean;
  /** Stands above the field. */
  children?: ReactNode;
}

/**
 * A member changes how the chain reaches them, in three steps: the PIN, the new phone number or address, and the code
 * that is sent there.
 */
export const ContactChange = observer(function ContactChange(props: Props) {
  const { type, confirm = false, control, title, label, button, guideText, isKnown, children } = props;
  const { value } = control;
  const [isConfirmed, setConfirmed] = useState(confirm);
  const [otpRefText, setReference] = useState<string>();
  /** Whether the field has to be seen. */
  const [isAsking, setAsking] = useState(!isKnown);
  const close = useClose();

  const send = async () => {
    setReference(await sendIdentityCode(type, value));
    setAsking(true);
  };
  const begin = useEffectEvent(() => isKnown && void send());
  useEffect(() => {
    if (isConfirmed) begin();
  }, [isConfirmed]);
  const finish = () => {
    takeContact(control.kind === "phone" ? { phone: value } : { email: value, emailConfirmed: true });
    close();
    successToast(text("update_profile_success"));
  };

  if (!isConfirmed) {
    return (
      <>
        <AppBar title={text("confirm_pin")} />
        <VerifyPinBeforeActionView
          title={text("verify_pin_edit_profile")}
          onVerified={() => setConfirmed(true)}
        />
      </>
    );
  }
  if (otpRefText !== undefined) {
    const useAnother = () => setReference(undefined);
    return (
      <VerifyOTPView
        {...{ type, guideText, otpRefText }}
        target={value}
        onVerified={finish}
        onUseAnotherEmail={isKnown ? useAnother : undefined}
      />
    );
  }
  const hint = control.kind === "email" ? "name@example.com" : undefined;
  return (
    <>
      <AppBar title={title} />
      {isAsking && (
        <Form button={button} isReady={control.isRight} onSubmit={send}>
          {children}
          <TextField control={control} label={label} hint={hint} autoFocus />
        </Form>
      )}
    </>
  );
});
