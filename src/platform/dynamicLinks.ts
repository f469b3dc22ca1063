import { App } from "@capacitor/app";
import type { DeepLink } from "./attribution";
import { announce, hear } from "./service";

/** The links that open a place in the app, and those by which a payment service leads back into it. */
export const dynamicLinks = {
  /** Runs the listener for the link that the app was started through, and for each one that follows. */
  onLink(listener: (address: string) => void): () => void {
    return hear("dynamicLinks", "link", listener);
  },
};

/** Takes the links with which the phone opens the app. It keeps the one that started the app until this asks for it. */
export function receiveLinks(): void {
  void App.addListener("appUrlOpen", ({ url }) => handOnLink(url));
}

/**
 * Hands a link on to those who follow its kind. One of a campaign or an invitation whose address says all needs no kit;
 * where a short one leads, only that of the attribution service knows.
 */
export function handOnLink(address: string): void {
  const query = new URL(address).searchParams;
  if (!query.has("deep_link_value")) {
    announce("dynamicLinks/link", address);
    return;
  }
  const { pid: media_source, c: campaign, ...values } = Object.fromEntries(query);
  const link: DeepLink = { status: "FOUND", deepLink: { media_source, campaign, ...values } };
  announce("attribution/deepLinking", link);
}
