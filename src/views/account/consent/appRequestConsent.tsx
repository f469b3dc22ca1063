/*
 * Asks for consent in a dialog, whose message links to the full text, and turns the chosen button
 * into true or false. It records nothing itself: the caller passes the answer on.
 */
import type { MouseEvent } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { StorageManager } from "~/core/storage/StorageManager";
import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";

/** Asks the member to agree to the use of personal data. None when they leave it open. */
export async function appRequestConsent(): Promise<boolean | undefined> {
  appAnalytics.logCommonEvent("consent_popup_open");
  // Noted before the answer is known, so that followConsent finds it and doesn't ask again, even
  // when the dialog is left open.
  void StorageManager.setStorage("showConsentDialog", true);
  const openConsent = (event: MouseEvent) => {
    // Following the link's own address would load the app anew and lose the dialog.
    event.preventDefault();
    // With "login" the page has no answer buttons, so the question is still answered in the
    // dialog.
    void navigator.push("/consent_info", { from_view: "login" });
  };
  const message = (
    <>
      {text("acc_consent_info_prefix")}
      <a href="/" onClick={openConsent}>
        {text("acc_consent_info")}
      </a>
    </>
  );
  const answers = { disagree: text("consent_disagree"), agree: text("consent_agree") };
  const answer = await ask({ title: text("consent_title"), message, answers });
  if (!answer) return undefined;
  appAnalytics.logCommonEvent(`consent_${answer}`);
  return answer === "agree";
}
