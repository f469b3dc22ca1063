import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "./button/PrimaryButton";
import styles from "./SignInPrompt.module.css";

interface Props {
  messageKey: string;
  buttonKey: string;
  /** Opens the way to it. */
  onPress: () => void;
}

/** Says what a guest misses, with the way to it. */
export const SignInPrompt = observer(function SignInPrompt({ messageKey, buttonKey, onPress }: Props) {
  return (
    <div className={styles.box}>
      <p>{text(messageKey)}</p>
      <PrimaryButton onPress={onPress}>{text(buttonKey)}</PrimaryButton>
    </div>
  );
});
