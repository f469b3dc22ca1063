import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { JSON_TYPE, mainApi } from "~/core/mainApi";
import { AccountFullInfo } from "~/model/account/AccountFullInfo";

/** How long a shopper waits for one answer under the loading dialog. */
const PATIENCE = 20_000;

/** The main back end's own record of the customer. */
export const AccountRepository = {
  getFullInformation(phone: string | undefined): Promise<AccountFullInfo | undefined> {
    return mainApi.post(
      "login/getInformation",
      { phone },
      answer => new AccountFullInfo(answer.object("message")),
      { timeout: PATIENCE },
    );
  },

  /** Records that the customer agrees to the use of personal data. False when the back end didn't take it. */
  async updateConsent(type: number): Promise<boolean> {
    const body = { version: GlobalConfig.appInfo?.versionUserConsent, status: 1, type };
    const request = { headers: JSON_TYPE, timeout: PATIENCE };
    return (await mainApi.post("/user/add-consent", body, () => true, request)) ?? false;
  },

  /** Ends the sign-in at the back end. True also when that no longer knows of one. */
  async logout(): Promise<boolean> {
    try {
      const url = GlobalConfig.getAPIUrl("/logout/index?type=logout");
      const answer = JsonReader.parse((await http.get(url, { headers: JSON_TYPE, timeout: PATIENCE })).body);
      if (answer.value("message") !== "logout_successfully") return answer.value("code") === "401";
      GlobalConfig.updateToken(answer.text("token", ""));
      return true;
    } catch {
      return false;
    }
  },
};
