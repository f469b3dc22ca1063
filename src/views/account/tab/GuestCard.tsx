import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { openSignIn } from "~/ui/openSignIn";
import styles from "./GuestCard.module.css";

interface Props {
  messageKey: string;
  buttonKey: string;
}

/** Invites a guest to sign in, in the place of who is signed in. */
export const GuestCard = observer(function GuestCard({ messageKey, buttonKey }: Props) {
  return (
    <section className={styles.card}>
      <img src="/assets/images/account/icon_zu_sign_in.svg" width={40} height={40} alt="" />
      <p>{text(messageKey)}</p>
      <PrimaryButton onPress={() => openSignIn()}>{text(buttonKey)}</PrimaryButton>
    </section>
  );
});
