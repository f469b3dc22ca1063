import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type AccountFullInfo, readAccountFullInfo } from "~/model/account/AccountFullInfo";
import { type NotificationSettings, readNotificationSettings } from "~/model/account/NotificationSettings";

/** The main back end's own record of the customer. */
export const AccountRepository = {
  getFullInformation(phone: string | undefined): Promise<AccountFullInfo | undefined> {
    return mainApi.post("login/getInformation", { phone }, answer =>
      readAccountFullInfo(answer.object("message")),
    );
  },

  /** Stores what the holder of a points card has filled in. */
  async collectInformation(information: object): Promise<boolean> {
    return (await mainApi.post("login/update-information", information, () => true)) ?? false;
  },

  /** The balance of the member's points card. */
  getLumoPoint(): Promise<number | undefined> {
    const body = { card: GlobalConfig.userInfoLoyalty?.physicalCardId ?? null };
    return mainApi.post("/card/getLumoPoint", body, answer => answer.object("message").decimal("amount"));
  },

  /** Sends the chain a question, an idea, praise or a complaint. */
  async sendContact(feedback: object): Promise<boolean> {
    return (await mainApi.post("/index/feedback", feedback, () => true)) ?? false;
  },

  getSettingNotifications(): Promise<NotificationSettings | undefined> {
    return mainApi.get("/index/getSetting", answer => readNotificationSettings(answer.object("message")));
  },

  /** The language goes with the switches, which are told as 1 and 0. */
  async updateSettingNotifications(setting: Record<string, string | number>): Promise<boolean> {
    return (await mainApi.post("/index/updateSetting", { setting }, () => true)) ?? false;
  },

  /** Records that the customer agrees to the use of personal data. False when the back end didn't take it. */
  async updateConsent(type: number): Promise<boolean> {
    const body = { version: GlobalConfig.appInfo?.versionUserConsent, status: 1, type };
    return (await mainApi.post("/user/add-consent", body, () => true)) ?? false;
  },

  /** Ends the sign-in at the back end. True also when that no longer knows of one. */
  async logout(): Promise<boolean> {
    const isSignedOut = await mainApi.get(
      "/logout/index",
      answer => {
        if (answer.value("message") !== "logout_successfully") return answer.value("code") === "401";
        const token = answer.value("token");
        if (typeof token === "string") GlobalConfig.updateToken(token);
        return true;
      },
      { query: { type: "logout" }, anyStatus: true, refused: answer => answer.value("code") === "401" },
    );
    return isSignedOut ?? false;
  },
};
