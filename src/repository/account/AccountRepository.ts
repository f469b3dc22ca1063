import { GlobalConfig } from "~/core/GlobalConfig";
import { JSON_TYPE, mainApi } from "~/core/mainApi";
import { AccountFullInfo } from "~/model/account/AccountFullInfo";

/** The main back end's own record of the customer. */
export const AccountRepository = {
  getFullInformation(phone: string | undefined): Promise<AccountFullInfo | undefined> {
    return mainApi.post(
      "login/getInformation",
      { phone },
      answer => new AccountFullInfo(answer.object("message")),
    );
  },

  /** Records that the customer agrees to the use of personal data. False when the back end didn't take it. */
  async updateConsent(type: number): Promise<boolean> {
    const body = { version: GlobalConfig.appInfo?.versionUserConsent, status: 1, type };
    return (await mainApi.post("/user/add-consent", body, () => true, { headers: JSON_TYPE })) ?? false;
  },
};
