import { push } from "~/platform/push";
import { currentStore } from "../currentStore";
import { GlobalConfig } from "../GlobalConfig";
import { mainApi } from "../mainApi";
import { settings } from "../settings";

const MEMBER_TAGS = ["gender", "logon", "birth_year", "last_name", "first_name"];

const OBSOLETE_TAGS = [
  "notiCoupon",
  "notiGame",
  "notiNews",
  "lumo_connected",
  ...Array.from({ length: 17 }, (_, i) => `played_game_${37 + i}`),
];

/** The app's side of the push service: its start, and the tags by which shoppers are addressed. */
class AppOneSignal {
  /** The push subscription's id, once the service reports one. */
  userId?: string;
  pushToken = "";
  private isStarted = false;

  /**
   * Starts the service once. The back end learns the id when there is time for it: again after a later start-up, which
   * may have registered the device anew.
   */
  initOneSignal(isTime: Promise<void>): void {
    const { userId } = this;
    if (this.isStarted) {
      if (userId) void isTime.then(() => saveOneSignalToken(userId));
      return;
    }
    this.isStarted = true;
    push.initialise(settings.pushAppId, subscription => {
      this.userId = subscription.id;
      this.pushToken = subscription.token;
      void isTime.then(() => saveOneSignalToken(subscription.id));
    });
    push.removeAllNotifications();
    push.requestPermission();
    push.removeTags(OBSOLETE_TAGS);
  }

  /** Tags the signed-in member, or takes the tags back when nobody is signed in. */
  sendTagsUserInfo(): void {
    const member = GlobalConfig.userInfoLoyalty;
    if (!member) {
      push.removeTags(MEMBER_TAGS);
      return;
    }
    push.addTags({
      gender: member.gender ?? "",
      logon: member.cardNumber ?? "",
      birth_year: member.birthAt.slice(0, 4),
      last_name: member.lastName,
      first_name: member.firstName,
    });
  }

  sendTagsLanguage(code: string): void {
    push.addTags({ language: code });
  }

  sendTagsStore(storeId: number): void {
    push.addTags({ store: storeId });
    const store = currentStore.getStoreByID(storeId);
    push.addTags({ store_name: store.name, region: store.regionName });
  }
}

export const appOneSignal = new AppOneSignal();

function saveOneSignalToken(id: string): void {
  void mainApi.post("index/update-player-id", { player_id: id }, () => true, { as: "json" });
}
