import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { StorageManager } from "~/core/storage/StorageManager";
import type { LanguageCode } from "~/locale/application";
import { UserStatus } from "~/model/start/UserStatus";
import { preferences } from "~/platform/preferences";
import { savedMember } from "~/repository/member/savedMember";
import type { Controls } from "../../sandbox/controls";
import { promotions } from "../../sandbox/home/promotions";

export interface PhoneOptions {
  /** The language that the shopper has chosen. */
  language?: LanguageCode;
  /** The phone number of the sandbox's member who is signed in. */
  member?: string;
  /** Lets promotions pop up. Other phones have seen them all. */
  promotions?: boolean;
}

/** Leaves on the phone what earlier runs of the app have stored. The next one finds the member signed in. */
export async function fillPhone(options: PhoneOptions, sandbox: Controls): Promise<void> {
  await preferences.set("is_first_run", false);
  await StorageManager.setStorage("first_time_open", 1);
  if (options.language) await preferences.set("language_code", options.language);
  if (!options.promotions) {
    for (const { id, repeat } of promotions) await StorageManager.setStorage(`popup_spam${id}`, repeat);
  }
  if (!options.member) return;
  const { registration, username, profile } = await sandbox.signIn(options.member, options.language);
  GlobalConfig.setUserStatus(new UserStatus(new JsonReader(registration)));
  await StorageManager.setStorage("USERNAME", username);
  await savedMember.saveUserInfo(profile, registration.token);
}
