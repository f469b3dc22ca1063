import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { LANGUAGES, type LanguageCode } from "~/locale/application";
import { AppBar } from "~/ui/AppBar";
import { changeLanguage } from "~/ui/changeLanguage";
import { NotificationIcon } from "~/views/notification/NotificationIcon";
import styles from "./LanguageSelectorPage.module.css";

/** Lets the shopper choose the app's language. */
export const LanguageSelectorPage = observer(function LanguageSelectorPage() {
  return (
    <>
      <AppBar title={text("acc_setting_language")} actions={<NotificationIcon />} />
      <fieldset className={styles.languages}>
        <legend className={styles.title}>{text("acc_setting_language_title")}</legend>
        <Language code="vi" />
        <Language code="en" />
      </fieldset>
    </>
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
