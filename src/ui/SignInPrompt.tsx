import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { navigator } from "./navigator/Navigator";
import styles from "./SignInPrompt.module.css";

interface Props {
  messageKey: string;
  buttonKey: string;
  /** The page that the button opens. */
  page: string;
}

const SignInPrompt = observer(function SignInPrompt({ messageKey, buttonKey, page }: Props) {
  return (
    <div className={styles.box}>
      <p>{text(messageKey)}</p>
      <button type="button" onClick={() => navigator.push(page)}>
        {text(buttonKey)}
      </button>
    </div>
  );
});

/** Stands in for what belongs to a membership card. */
export function NotLoginView() {
  return <SignInPrompt messageKey="receipt_not_connect" buttonKey="lumo_view_link_card" page="/lumo" />;
}

/** Stands in for what belongs to a signed-in member. */
export function RequestLoginView() {
  return (
    <SignInPrompt messageKey="acc_request_login" buttonKey="acc_setting_not_register_btn" page="/sign_in" />
  );
}
