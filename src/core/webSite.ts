import { GlobalConfig } from "./GlobalConfig";
import { settings } from "./settings";

/** The address of the chain's web site. */
export function brandingDomain(): string {
  return (GlobalConfig.appInfo ?? settings).brandingDomain;
}

/** The same in the shopper's language. */
export function webSite(): string {
  return GlobalConfig.languageCode === "vi" ? brandingDomain() : `${brandingDomain()}/en`;
}
