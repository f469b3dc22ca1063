import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type AccountFullInfo, readAccountFullInfo } from "~/model/account/AccountFullInfo";

/** The main back end's own record of the customer. */
export const AccountRepository = {
  getFullInformation(phone: string | undefined): Promise<AccountFullInfo | undefined> {
    return mainApi.post("login/getInformation", { phone }, answer =>
      readAccountFullInfo(answer.object("message")),
    );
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
