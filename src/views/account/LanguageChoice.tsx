import { observer } from "mobx-react-lite";
import { useId } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { LANGUAGES, type LanguageCode } from "~/locale/application";
import { changeLanguage } from "~/ui/changeLanguage";
import styles from "./LanguageChoice.module.css";

/** Changes the app's language at once. */
export const LanguageChoice = observer(function LanguageChoice() {
  // The account's tab may lie under the page that chooses the language too, and radio buttons of one name are one group.
  const group = useId();
  return (
    <fieldset className={styles.languages}>
      <legend className={styles.title}>{text("acc_setting_language_title")}</legend>
      <Language code="vi" group={group} />
      <Language code="en" group={group} />
    </fieldset>
  );
});

const Language = observer(function Language({ code, group }: { code: LanguageCode; group: string }) {
  return (
    <label className={styles.language} lang={code}>
      <input
        type="radio"
        name={group}
        checked={GlobalConfig.languageCode === code}
        onChange={() => void changeLanguage(code, text("some_thing_wrong"))}
      />
      {LANGUAGES[code]}
    </label>
  );
});
