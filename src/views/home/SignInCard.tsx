/*
 * Shows a card with the logo, a few words and a button, which logs the tap and then opens the
 * sign-in page. Whether the card is shown at all is decided by the view that places it.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Logo } from "~/ui/Logo";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./SignInCard.module.css";

/** Invites a guest to sign in. */
export const SignInCard = observer(function SignInCard() {
  const signIn = () => {
    appAnalytics.logLoyaltyNewEventSystem("021.009", "click_register_homepage", storeOfEvent());
    // `void` marks that nobody waits for the sign-in page to close.
    void navigator.push("/sign_in");
  };
  return (
    <section className={styles.card}>
      <Logo width={60} height={30} />
      <p>{text("home_screen_not_signin")}</p>
      <PrimaryButton onPress={signIn}>{text("register_signin")}</PrimaryButton>
    </section>
  );
});
