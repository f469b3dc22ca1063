/*
 * Shows the consent text that came with the app's info, in one of two modes that from_view
 * decides. Opened from "init_app", it offers two answers and hands the chosen one to whoever
 * opened it; opened from anywhere else, it is only there to be read. An answer goes to
 * recordConsent first, and the page closes after that.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { titleOf } from "~/model/start/appInfoParts";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./ConsentInfo.module.css";
import { recordConsent } from "./recordConsent";

interface Props {
  /** From "init_app", the page closes only with an answer, which is its result. */
  from_view: string;
}

/** What the shop does with personal data. */
export const ConsentInfo = observer(function ConsentInfo({ from_view }: Props) {
  const close = useClose();
  const mustAnswer = from_view === "init_app";
  useEffect(() => appAnalytics.logCommonEvent("consent_pageload", { from_view }), [from_view]);
  // Goes with the back button that the bar leaves out: while an answer is due, going back must not
  // close the page without a result.
  useBack(() => mustAnswer);

  const answer = async (isAccepted: boolean) => {
    appAnalytics.logCommonEvent(isAccepted ? "consent_agree" : "consent_disagree");
    // An answer that couldn't be recorded leaves the page open, so that the member can press
    // again.
    if (await recordConsent(isAccepted)) close(isAccepted);
  };
  // Until the app's info is there, the text is empty, but the page still opens.
  const { userConsent } = GlobalConfig.appInfo ?? {};
  return (
    <>
      <AppBar title={text("consent_title")} back={!mustAnswer} />
      <ServerHtml className={styles.text} html={userConsent ? titleOf(userConsent) : ""} />
      {mustAnswer && (
        <PageFoot>
          <PrimaryButton onPress={() => answer(true)}>{text("consent_agree")}</PrimaryButton>
          <PrimaryButton isPale onPress={() => answer(false)}>
            {text("consent_disagree")}
          </PrimaryButton>
        </PageFoot>
      )}
    </>
  );
});
