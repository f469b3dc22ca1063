import { dataOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { lastUsername } from "./lastUsername";

/**
 * The user name of the member who forgot its PIN, or an empty text. The page that led here knows it best: the stored
 * one may be of a number that was typed since. Who signed in through the shop is known by the phone number alone.
 */
export async function forgottenUsername(given: string | undefined): Promise<string> {
  if (given) return given;
  const stored = await StorageManager.getObjectByKey("USERNAME");
  if (typeof stored === "string" && stored) return stored;
  const last = lastUsername();
  if (last.name) return last.name;
  const { phone } = GlobalConfig.userInfoLoyalty ?? {};
  const login = phone ? dataOf(await SignInRepository.loginWithPhone(phone)) : undefined;
  if (login) last.name = login.username;
  return last.name;
}
