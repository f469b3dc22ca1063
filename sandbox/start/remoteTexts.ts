import type { Language } from "../core/Devices";

/** Translations that the chain changes without a release of the app. */
export const remoteTexts: Record<Language, Record<string, string>> = {
  vi: { loyalty_off: "Hệ thống thành viên đang tạm ngưng. Vui lòng thử lại sau ít phút." },
  en: { loyalty_off: "The membership service is paused. Please try again in a few minutes." },
};
