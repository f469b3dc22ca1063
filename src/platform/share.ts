import { Share } from "@capacitor/share";

/** Lets the shopper choose an app that gets a link. False for who closes the choice. */
export const share = (url: string) => offer({ url });

/** The same for a text. */
export const shareText = (text: string) => offer({ text });

async function offer(shared: { url: string } | { text: string }): Promise<boolean> {
  try {
    await Share.share(shared);
    return true;
  } catch {
    return false;
  }
}
