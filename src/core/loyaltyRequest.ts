import { deviceId } from "~/platform/device";
import { currentStore } from "./currentStore";
import { GlobalConfig } from "./GlobalConfig";
import { settings } from "./settings";
import { addHeaderTracing } from "./tracing";
import { generateReqId } from "./uuid";

export interface LoyaltyAddress {
  /** Names the current store. */
  withSideCode?: boolean;
  /** Of somebody who isn't signed in yet, in the place of the device's. */
  token?: string;
  /** What is looked for by its name; empty for everything. */
  textSearch?: string;
}

/** The address of a loyalty operation. Fails while the device is not registered. */
export function loyaltyUrl(path: string, { withSideCode, token, textSearch }: LoyaltyAddress = {}): string {
  const { userStatus } = GlobalConfig;
  if (!userStatus) throw new Error("the device is not registered");
  const siteCode = withSideCode ? `&sitecode=${currentStore.getCurrentStore().siteCode}` : "";
  const query = GlobalConfig.secureString(token ? userStatus.withToken(token) : userStatus);
  const search = textSearch === undefined ? "" : `&textSearch=${encodeURIComponent(textSearch)}`;
  return `${settings.loyaltyEndpoint}/api/loyalty/${path}${query}${siteCode}${search}`;
}

/** The headers of one loyalty request; each has its own id. */
export async function loyaltyHeader(): Promise<Record<string, string>> {
  return { ...(await shopperHeader()), requestId: generateReqId() };
}

/** Says who asks, from which store and in which language. */
export async function shopperHeader(): Promise<Record<string, string>> {
  return {
    clientid: await deviceId(),
    "Content-Type": "application/json",
    bucode: "zuh",
    osclient: GlobalConfig.osVersion,
    platform: "APP",
    devicename: inPlainLetters(GlobalConfig.deviceName),
    clientapplication: "ZuApp",
    language: GlobalConfig.languageCode,
    storeId: `${currentStore.findCurrentStore()?.siteCode ?? ""}`,
    ...addHeaderTracing(),
  };
}

/** A header takes no others, and some makers name their phones in Chinese. */
const inPlainLetters = (text: string) => text.replace(/[^ -~]/g, "").trim();
