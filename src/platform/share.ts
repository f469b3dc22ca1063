import { Share } from "@capacitor/share";

/** Lets the shopper choose an app that gets a link. False for who closes the choice. */
export async function share(url: string): Promise<boolean> {
  try {
    await Share.share({ url });
    return true;
  } catch {
    return false;
  }
}
