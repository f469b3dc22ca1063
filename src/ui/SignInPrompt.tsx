import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "./button/PrimaryButton";
import { EmptyListUI } from "./EmptyListUI";

interface Props {
  messageKey: string;
  buttonKey: string;
  /** Opens the way to it. */
  onPress: () => void;
}

/** Says what a guest misses, with the way to it. */
export const SignInPrompt = observer(function SignInPrompt({ messageKey, buttonKey, onPress }: Props) {
  const button = <PrimaryButton onPress={onPress}>{text(buttonKey)}</PrimaryButton>;
  return <EmptyListUI image="account/avatar" titleKey={messageKey} button={button} />;
});
