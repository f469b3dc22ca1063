import { Share } from "@capacitor/share";

/** Lets the shopper choose an app that gets a link. */
export async function share(url: string): Promise<void> {
  // Who closes the choice has changed their mind.
  await Share.share({ url }).catch(() => {});
}
