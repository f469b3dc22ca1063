/*
 * Reads the language from GlobalConfig while it renders as an observer; the picture shows the
 * current language, while the label and lang name the one a press asks for.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { LANGUAGES } from "~/locale/application";
import { changeLanguage } from "./changeLanguage";
import styles from "./LanguageButton.module.css";

/** Shows the flag of the app's language and changes to the other one. */
export const LanguageButton = observer(function LanguageButton() {
  // Whatever isn't "vi" counts as English: for "vi" the flag is vi.svg and a press asks for "en".
  const [code, other] =
    GlobalConfig.languageCode === "vi" ? (["vi", "en"] as const) : (["en", "vi"] as const);
  return (
    <button
      type="button"
      className={styles.button}
      lang={other}
      aria-label={LANGUAGES[other]}
      onClick={() => void changeLanguage(other, text("acc_setting_language_fail"))}
    >
      <img src={`/assets/images/locale/${code}.svg`} width={24} height={24} alt="" />
    </button>
  );
});
