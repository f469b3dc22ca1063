import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { LANGUAGES, type LanguageCode } from "~/locale/application";
import { changeLanguage } from "~/ui/changeLanguage";
import styles from "./LanguageChoice.module.css";

/** Changes the app's language at once. */
export const LanguageChoice = observer(function LanguageChoice() {
  return (
    <fieldset className={styles.languages}>
      <legend className={styles.title}>{text("acc_setting_language_title")}</legend>
      <Language code="vi" />
      <Language code="en" />
    </fieldset>
  );
});

const Language = observer(function Language({ code }: { code: LanguageCode }) {
  return (
    <label className={styles.language} lang={code}>
      <input
        type="radio"
        name="language"
        checked={GlobalConfig.languageCode === code}
        onChange={() => void changeLanguage(code, text("some_thing_wrong"))}
      />
      {LANGUAGES[code]}
    </label>
  );
});
