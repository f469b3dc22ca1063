import { dataOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { thisRun } from "~/core/thisRun";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";

/**
 * The user name of the member who forgot its PIN, or an empty text. The page that led here knows it best: the stored
 * one may be of a number that was typed since. Who signed in through the shop is known by the phone number alone.
 */
export async function forgottenUsername(given: string | undefined): Promise<string> {
  if (given) return given;
  const stored = await StorageManager.getObjectByKey("USERNAME");
  if (typeof stored === "string" && stored) return stored;
  if (thisRun.fallbackUsername) return thisRun.fallbackUsername;
  const { phone } = GlobalConfig.userInfoLoyalty ?? {};
  const login = phone ? dataOf(await SignInRepository.loginWithPhone(phone)) : undefined;
  if (login) thisRun.fallbackUsername = login.username;
  return login?.username ?? "";
}
