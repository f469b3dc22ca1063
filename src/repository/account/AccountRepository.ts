import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { type AccountFullInfo, readAccountFullInfo } from "~/model/account/AccountFullInfo";
import { type NotificationSettings, readNotificationSettings } from "~/model/account/NotificationSettings";

/** The main back end's own record of the customer. */
export const AccountRepository = {
  getFullInformation(phone: string | undefined): Promise<AccountFullInfo | undefined> {
    const read = (answer: JsonReader) => readAccountFullInfo(answer.object("message"));
    return mainApi.post("login/getInformation", { phone }, read, { ofMember: true });
  },

  /** Stores what the holder of a points card has filled in. No page does so yet. */
  async collectInformation(information: object): Promise<boolean> {
    return (
      (await mainApi.post("login/update-information", information, () => true, { ofMember: true })) ?? false
    );
  },

  /** The balance of the member's points card. */
  getLumoPoint(): Promise<number | undefined> {
    const body = { card: GlobalConfig.userInfoLoyalty?.physicalCardId ?? null };
    const read = (answer: JsonReader) => answer.object("message").decimal("amount");
    return mainApi.post("/card/getLumoPoint", body, read, { ofMember: true });
  },

  /** Sends the chain a question, an idea, praise or a complaint. */
  async sendContact(feedback: object): Promise<boolean> {
    return (await mainApi.post("/index/feedback", feedback, () => true, { as: "json" })) ?? false;
  },

  getSettingNotifications(): Promise<NotificationSettings | undefined> {
    return mainApi.get("/index/getSetting", answer => readNotificationSettings(answer.object("message")), {
      as: "json",
    });
  },

  /** The language goes with the switches, which are told as 1 and 0. */
  async updateSettingNotifications(setting: Record<string, string | number>): Promise<boolean> {
    return (await mainApi.post("/index/updateSetting", { setting }, () => true, { as: "json" })) ?? false;
  },

  /** Records that the customer agrees to the use of personal data. False when the back end didn't take it. */
  async updateConsent(type: number): Promise<boolean> {
    const body = { version: GlobalConfig.appInfo?.versionUserConsent, status: 1, type };
    return (
      (await mainApi.post("/user/add-consent", body, () => true, { as: "json", ofMember: true })) ?? false
    );
  },

  /** Ends the sign-in at the back end, which may give a guest's token. It answers as well when it knows of no sign-in. */
  logout(): Promise<{ token: string } | undefined> {
    const unknown = (answer: JsonReader) => (answer.value("code") === "401" ? { token: "" } : undefined);
    return mainApi.get(
      "/logout/index",
      answer => {
        if (answer.value("message") !== "logout_successfully") return unknown(answer);
        const token = answer.value("token");
        return { token: typeof token === "string" ? token : "" };
      },
      { as: "json", query: { type: "logout" }, anyStatus: true, refused: unknown },
    );
  },
};
