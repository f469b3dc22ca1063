import { Share } from "@capacitor/share";

export type Shared = { url: string } | { text: string };

/** Whether there is a choice of apps that get something. Some browsers have none. */
export const hasShareChoice = async () => (await Share.canShare()).value;

/** Lets the shopper choose an app that gets a link or a text. False for who closes the choice. */
export async function offerToApps(shared: Shared): Promise<boolean> {
  try {
    await Share.share(shared);
    return true;
  } catch {
    return false;
  }
}
