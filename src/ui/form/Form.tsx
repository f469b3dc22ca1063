import { createContext, type FormEvent, type ReactNode, useState } from "react";
import { flushSync } from "react-dom";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { messageList } from "~/ui/message/messageList";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./Form.module.css";

interface Props {
  /** What the page asks for. */
  guide?: string;
  children?: ReactNode;
  /** What the button says. */
  button: string;
  /** False keeps the button grey. Without it the button can always be pressed, and the fields say what is missing. */
  isReady?: boolean;
  /** Runs only when nothing is wrong in any field, and not again before it has ended. */
  onSubmit: () => unknown;
}

/** Whether the form was sent once. From then on its fields also say what is missing. */
export const IsSentContext = createContext(false);

/**
 * Fields, and the button that sends them, which stays in sight above the keyboard. Enter sends them too.
 *
 *     const [phone] = useState(() => new FormControl("phone", { kind: "phone", isNeeded: true }));
 *
 *     <Form button={text("change")} onSubmit={() => changePhone(phone.value)}>
 *       <TextField control={phone} label={text("lx_phone")} />
 *     </Form>
 *
 * A control has its rule, and each field says itself what is wrong with it: `TextField`, `DropDown` or, for what is
 * chosen on a sheet, `PickField`. The form stands in a page or in a sheet, and scrolls by itself.
 */
export function Form({ guide, children, button, isReady = true, onSubmit }: Props) {
  const [isSent, setSent] = useState(false);
  // It ends together with what came of it, which may take the form away: no tap fits in between.
  const [isRunning, setRunning] = useState(false);
  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (isRunning) return;
    // Now every field says what is wrong with it.
    flushSync(() => setSent(true));
    const wrong = event.currentTarget.querySelector<HTMLElement>('[aria-invalid="true"]');
    // What was said of the try before is out of date.
    messageList.closeAll();
    if (wrong) return showFault(wrong);
    setRunning(true);
    try {
      await onSubmit();
    } finally {
      setRunning(false);
    }
  };
  return (
    <form className={styles.form} noValidate onSubmit={submit}>
      <div className={styles.fields}>
        {guide && <h2 className={styles.guide}>{guide}</h2>}
        <IsSentContext value={isSent}>{children}</IsSentContext>
      </div>
      <PageFoot>
        <PrimaryButton disabled={!isReady}>{button}</PrimaryButton>
      </PageFoot>
    </form>
  );
}

/** Takes the shopper to a field, and to the words below it: those may stand behind the button. */
function showFault(field: HTMLElement): void {
  field.focus();
  document.getElementById(`${field.getAttribute("aria-describedby")}`)?.scrollIntoView({ block: "nearest" });
}
