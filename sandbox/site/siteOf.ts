import type { Language } from "../core/Devices";

/** Where the chain's web site lies, in each language. */
export const siteOf: Record<Language, string> = { vi: "/files/site", en: "/files/site/en" };
