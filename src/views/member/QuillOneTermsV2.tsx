/*
 * Shows the membership terms as a web page, picking the address by the app's language.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { ShowWebView } from "~/views/common/ShowWebView";

/** The terms of the membership programme. */
export const QuillOneTermsV2 = observer(function QuillOneTermsV2() {
  // The terms come in two languages: "en" gets English, and any other code falls back to "vi".
  const language = GlobalConfig.languageCode === "en" ? "en" : "vi";
  const url = `${settings.programmeEndpoint}/quill/t&c/quill_TnC_${language}.html`;
  return <ShowWebView title={text("acc_setting_quillone_terms")} url={url} />;
});
