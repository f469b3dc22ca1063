import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { PlainPage } from "~/views/pages";
import { navigator } from "./navigator/Navigator";
import styles from "./SignInPrompt.module.css";

interface Props {
  messageKey: string;
  buttonKey: string;
  /** The page that the button opens. */
  page: PlainPage;
}

/** Says what a guest misses, with the way to it. */
export const SignInPrompt = observer(function SignInPrompt({ messageKey, buttonKey, page }: Props) {
  return (
    <div className={styles.box}>
      <p>{text(messageKey)}</p>
      <button type="button" className={styles.button} onClick={() => navigator.push(page)}>
        {text(buttonKey)}
      </button>
    </div>
  );
});
