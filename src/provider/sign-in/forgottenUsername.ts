import { StorageManager } from "~/core/storage/StorageManager";
import { thisRun } from "~/core/thisRun";

/**
 * The user name of the member who forgot its PIN, or an empty text. The page that led here knows it best: the stored
 * one may be of a number that was typed since.
 */
export async function forgottenUsername(given: string | undefined): Promise<string> {
  if (given) return given;
  const stored = await StorageManager.getObjectByKey("USERNAME");
  return (typeof stored === "string" && stored) || thisRun.fallbackUsername || "";
}
