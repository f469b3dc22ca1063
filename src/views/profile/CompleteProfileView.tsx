/*
 * Shows a picture, a title, a line of text and one button that ends the sign-up.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./CompleteProfileView.module.css";

/** Congratulates a new member whose profile is complete. */
export const CompleteProfileView = observer(function CompleteProfileView({
  onPress,
}: {
  /**
   * Runs when the button is pressed. The view doesn't navigate by itself, so the host has to lead
   * on from here.
   */
  onPress: () => void;
}) {
  return (
    <div className={styles.page}>
      <img src="/assets/images/account/completed.svg" width={250} height={250} alt="" />
      <PageTitle className={styles.title}>{text("congratulations")}</PageTitle>
      <p>{text("congratulations_subtitle")}</p>
      <div className={styles.button}>
        <PrimaryButton onPress={onPress}>{text("start_shopping")}</PrimaryButton>
      </div>
    </div>
  );
});
