import { deviceId } from "./device";
import { hear, isServed, tell } from "./service";

export interface AttributionOptions {
  devKey: string;
  /** The template of the links by which members invite others. */
  inviteTemplate: string;
  customDomain: string;
}

export interface InviteLink {
  campaign?: string;
  baseDeepLink?: string;
  brandDomain?: string;
  customerID?: string;
}

/** A link that led into the app, or to its installation. */
export interface DeepLink {
  status: "FOUND" | "NOT_FOUND" | "ERROR";
  /** What the link carries, under the service's names. */
  deepLink?: Record<string, unknown>;
}

/** What was to be measured before the service was there; nothing once it is. */
let early: Record<string, unknown>[] | undefined = [];

let domain = "";
let template = "";

/** The attribution service: where a shopper came from. On a device: AppsFlyer. */
export const attribution = {
  create(options: AttributionOptions): void {
    domain = options.customDomain;
    tell("attribution", "create", options);
    for (const event of early ?? []) tell("attribution", "logEvent", event);
    early = undefined;
  },
  /** Starts measuring, with conversion data and unified deep links. */
  start(): void {
    tell("attribution", "start");
  },
  /** Where the installation came from is known. */
  onInstallConversionData(listener: () => void): () => void {
    return hear("attribution", "installConversionData", listener);
  },
  onDeepLinking(listener: (link: DeepLink) => void): () => void {
    return hear("attribution", "deepLinking", listener);
  },
  enableFacebookDeferredApplinks(): void {
    tell("attribution", "enableFacebookDeferredApplinks");
  },
  logEvent(name: string, values?: Record<string, unknown>): void {
    const event = values ? { name, values } : { name };
    if (early) early.push(event);
    else tell("attribution", "logEvent", event);
  },
  /** Whom all that follows is about. An empty id takes the last one back. */
  setCustomerUserId(id: string): void {
    tell("attribution", "setCustomerUserId", { id });
  },
  updateServerUninstallToken(token: string): void {
    tell("attribution", "updateServerUninstallToken", { token });
  },
  /** The service's own id of this installation. */
  async getUID(): Promise<string | undefined> {
    if (!isServed()) return undefined;
    tell("attribution", "getUID");
    return `sandbox-${await deviceId()}`;
  },
  setAppInviteOneLinkID(id: string): void {
    template = id;
    tell("attribution", "setAppInviteOneLinkID", { id });
  },
  /** Makes a link that tells the service who invited whom. Fails when it can't. */
  async generateInviteLink(link: InviteLink = {}): Promise<string> {
    if (!isServed()) throw new Error("nobody makes invite links");
    tell("attribution", "generateInviteLink", link);
    return `https://${domain}/${template}/${(await deviceId()).slice(0, 8)}`;
  },
};
