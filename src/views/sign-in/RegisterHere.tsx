import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "~/ui/button/LinkButton";
import styles from "./RegisterHere.module.css";
import { cannotRegister, continueRegister, createFirstPin } from "./registerDialogs";

interface Props {
  username?: string;
  phoneNumber?: string;
  email?: string;
  /** The account wasn't used for over a year. */
  accountOver365?: boolean;
  /** The account was opened at the till, and has no PIN yet. */
  posAccount?: boolean;
}

/** For members who would rather register anew. They learn how they get into the account that they have. */
export const RegisterHere = observer(function RegisterHere(props: Props) {
  const { username, phoneNumber, email, accountOver365, posAccount } = props;
  const register = () => {
    if (posAccount) createFirstPin();
    else if (username && phoneNumber && accountOver365) void continueRegister({ username, phoneNumber });
    else if (phoneNumber || email) void cannotRegister(username);
  };
  return (
    <p className={styles.line}>
      {text("sign_in_click_register")}{" "}
      <LinkButton onPress={register}>{text("sign_in_register_here")}</LinkButton>
    </p>
  );
});
