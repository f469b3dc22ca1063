import { read } from "~/core/read";
import { lastMemberAnswers } from "~/core/storage/lastAnswers";
import { StorageManager } from "~/core/storage/StorageManager";
import { savedMember } from "~/repository/member/savedMember";
import { LUMO_HISTORY } from "../member/GetLumoPointProvider";
import { UserStateProvider } from "../member/UserStateProvider";
import { lastUsername } from "./lastUsername";
import { leaving } from "./leaving";

/**
 * Takes from the phone what a member leaves there: who it was, and what it has decided. Whoever signs in next starts
 * afresh. What the holders keep of a member goes by itself as soon as the profile is gone.
 */
export async function forgetMember(): Promise<void> {
  lastUsername().name = "";
  leaving().phone = undefined;
  await Promise.all([
    savedMember.forget(),
    lastMemberAnswers.forget(LUMO_HISTORY),
    read(UserStateProvider).resetData(),
    StorageManager.clearStorageByKey("showConsentDialog"),
    StorageManager.clearStorageByKey("USERNAME"),
    StorageManager.clearStorageByKey("ecm_user_first_name"),
    StorageManager.clearStorageByKey("ecm_user_last_name"),
  ]);
}
