/*
 * Confirms that the photo has arrived, and pops back to the scanner, dropping the pages opened
 * above it.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { NoticePage } from "~/ui/NoticePage";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";

/** Thanks for the photo of a product. Only its button leads on. */
export const FeedBackComplete = observer(function FeedBackComplete() {
  // Answering true keeps the back button from returning to the photo that has already been sent.
  useBack(() => true);
  return (
    <NoticePage
      image="checkprice/send-feedback"
      width={200}
      title={text("check_price_feedback_complete_title")}
      message={text("check_price_feedback_complete_desc")}
      button={text("check_price_scan_another_button")}
      onPress={() => navigator.popUntil("/check-price-scan-view")}
    />
  );
});
