import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { StorageManager } from "~/core/storage/StorageManager";
import { UserStatus } from "~/model/start/UserStatus";
import { savedMember } from "~/repository/member/savedMember";
import type { createControls } from "../../sandbox/controls";

/** Leaves on the phone what the app keeps of a member who has signed in: its next start brings them back. */
export async function keepSignIn(phone: string, sandbox: ReturnType<typeof createControls>): Promise<void> {
  const { registration, username, profile } = await sandbox.signIn(phone);
  GlobalConfig.setUserStatus(new UserStatus(new JsonReader(registration)));
  await StorageManager.setStorage("USERNAME", username);
  await savedMember.saveUserInfo(profile, registration.token);
}
