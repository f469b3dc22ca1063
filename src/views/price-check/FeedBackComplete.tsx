import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./FeedBackComplete.module.css";

/** Thanks for the photo of a product. Only its button leads on. */
export const FeedBackComplete = observer(function FeedBackComplete() {
  useBack(() => true);
  return (
    <div className={styles.page}>
      <img src="/assets/images/checkprice/send-feedback.svg" width={200} alt="" />
      <h1>{text("check_price_feedback_complete_title")}</h1>
      <p>{text("check_price_feedback_complete_desc")}</p>
      <PrimaryButton onPress={() => navigator.popUntil("/check-price-scan-view")}>
        {text("check_price_scan_another_button")}
      </PrimaryButton>
    </div>
  );
});
