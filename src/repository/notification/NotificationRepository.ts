import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";

export const NotificationRepository = {
  /** How many notifications are unread. */
  getNewTotalNumberNotifications(): Promise<number | undefined> {
    return mainApi.post(
      "notifications/get-number-total",
      () => ({ tags: userInformationMap() }),
      answer => answer.object("message").looseInt("total"),
      { as: "secure" },
    );
  },
};

/** By what the back end picks the promotions that are meant for the member. */
function userInformationMap(): object {
  const member = GlobalConfig.userInfoLoyalty;
  if (!member) return {};
  const store = currentStore.getCurrentStore();
  return {
    logon: member.cardNumber,
    store: store.storeID,
    gender: member.gender ?? "",
    region: store.regionName,
    language: GlobalConfig.languageCode === "vi" ? "vi" : "en",
    last_name: member.lastName,
    first_name: member.firstName,
    birth_year: Number.parseInt(member.birthAt.slice(0, 4), 10) || 1900,
    store_name: store.name,
  };
}
