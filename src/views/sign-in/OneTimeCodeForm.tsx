import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { isValidEmail } from "~/core/utility";
import { text, textFormat } from "~/locale/AppTranslations";
import type { SentCode } from "~/provider/sign-in/SentCode";
import { LinkButton } from "~/ui/button/LinkButton";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { Form } from "~/ui/form/Form";
import { CodeField } from "~/ui/pin_code/CodeField";
import { useSecondsLeft } from "~/ui/useSecondsLeft";
import styles from "./OneTimeCodeForm.module.css";

interface Props {
  sent: SentCode;
  guide: string;
  /** The phone number or the e-mail address that the code went to. */
  target: string;
  button: string;
  /** Takes a code that isn't too late. */
  onSubmit: (code: string) => void;
  onResend: () => void;
  /** Stands between the code and the button. */
  children?: ReactNode;
}

/** Takes a code that was sent to the shopper, or has another one sent. */
export const OneTimeCodeForm = observer(function OneTimeCodeForm(props: Props) {
  const { sent, guide, target, button, onSubmit, onResend, children } = props;
  const { typed, reference, refusal, isLocked } = sent;
  const error = isLocked ? text("temporarily_locked") : typed.text === "" ? refusal : undefined;
  const submit = () => {
    if (!sent.isExpired) return onSubmit(typed.text);
    sent.startAgain();
    errorDialog({ title: text("otp_timeout"), message: text("otp_timeout_content") });
  };
  return (
    <Form button={button} isReady={typed.text.length === 6 && !isLocked} onSubmit={submit}>
      <p className={styles.title}>
        {guide} <b>{mask(target)}</b> {reference && textFormat("otp_reference", [reference])}
      </p>
      <CodeField controller={typed} label={guide} oneTimeCode error={error} />
      <Resend due={sent.nextAt} onPress={onResend} />
      {children}
    </Form>
  );
});

/** Enough of a phone number or an e-mail address for its owner to know it. */
function mask(target: string): string {
  if (!isValidEmail(target)) return `${target.slice(0, 2)}*****${target.slice(-3)}`;
  const [name, domain] = target.split("@");
  return `${name.slice(0, 3)}*****@${domain}`;
}

/** Counts down until another code may be asked for. */
const Resend = observer(function Resend({ due, onPress }: { due: number; onPress: () => void }) {
  const seconds = useSecondsLeft(due, 60);
  return (
    <p className={styles.resend}>
      {text("input_otp_get_code_grey")}{" "}
      {seconds > 0 ? (
        <b>{`${text("input_otp_get_code_black")} ${seconds}s`}</b>
      ) : (
        <LinkButton onPress={onPress}>{text("get_new_code")}</LinkButton>
      )}
    </p>
  );
});
