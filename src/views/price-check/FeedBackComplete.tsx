import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./FeedBackComplete.module.css";

/** Thanks for the photo of a product. Only its button leads on. */
export const FeedBackComplete = observer(function FeedBackComplete() {
  useBack(() => true);
  return (
    <>
      <div className={styles.page}>
        <img src="/assets/images/checkprice/send-feedback.svg" width={200} alt="" />
        <PageTitle className={styles.title}>{text("check_price_feedback_complete_title")}</PageTitle>
        <p>{text("check_price_feedback_complete_desc")}</p>
      </div>
      <PageFoot>
        <PrimaryButton onPress={() => navigator.popUntil("/check-price-scan-view")}>
          {text("check_price_scan_another_button")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});
