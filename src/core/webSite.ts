import { GlobalConfig } from "./GlobalConfig";
import { settings } from "./settings";

/** The address of the chain's web site in the shopper's language. */
export function webSite(): string {
  const { brandingDomain } = GlobalConfig.appInfo ?? settings;
  return GlobalConfig.languageCode === "vi" ? brandingDomain : `${brandingDomain}/en`;
}
