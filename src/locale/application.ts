import { currentStore } from "~/core/currentStore";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { preferences } from "~/platform/preferences";
import { appTranslations, readTexts } from "./AppTranslations";

/** The app's languages, in their own words. */
export const LANGUAGES = { en: "English", vi: "Tiếng Việt" };
export type LanguageCode = keyof typeof LANGUAGES;

export const application = {
  /** Changes the language once the back end has agreed. False when it hasn't: then all stays as it is. */
  async changeLanguage(code: LanguageCode): Promise<boolean> {
    // Store look-ups go on while the list loads again in the new language.
    currentStore.lastCurrentStore = currentStore.findCurrentOrLastStore();
    try {
      const texts = await readTexts(code);
      if (!(await postLanguage(code))) {
        // It may have changed all the same, and would answer in a language that the app doesn't speak.
        void postLanguage(GlobalConfig.languageCode);
        return false;
      }
      await preferences.set("language_code", code);
      appTranslations.show(code, texts);
    } catch {
      return false;
    }
    void events.languageChanged.announce(code);
    appOneSignal.sendTagsLanguage(code);
    return true;
  },

  /** Tells the back end and the push service which language the app speaks. */
  async syncLanguage(): Promise<void> {
    const code = GlobalConfig.languageCode;
    appOneSignal.sendTagsLanguage(code);
    await postLanguage(code);
  },
};

function postLanguage(code: string): Promise<true | undefined> {
  return mainApi.post("/index/updateSetting", { setting: { language: code } }, () => true);
}
