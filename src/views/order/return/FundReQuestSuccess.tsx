/*
 * Draws a fixed confirmation with a picture, two texts and one button at the foot. It takes no
 * props and keeps no state: FundReturnRequest renders it in its own place once a request is
 * accepted, so no page is pushed for it.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./FundReQuestSuccess.module.css";

/** A request to exchange or return goods has arrived. */
export const FundReQuestSuccess = observer(function FundReQuestSuccess() {
  // The form was drawn in this same page, so closing leaves the whole request and doesn't lead
  // back to the filled form.
  const close = useClose();
  return (
    <>
      <AppBar title={text("acc_exchange_goods")} />
      <ScrollView>
        <div className={styles.content}>
          <img src="/assets/images/account/icon_fund_return_success.svg" width={84} height={84} alt="" />
          <h2>{text("acc_request_success")}</h2>
          <p>{text("acc_request_success_content")}</p>
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={close}>{text("acc_request_success_button")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
