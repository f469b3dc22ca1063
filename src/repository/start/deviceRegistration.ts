import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type HttpAnswer, http, isRetryableNetworkError, NetworkError } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { loyaltyHeader } from "~/core/loyaltyRequest";
import { settings } from "~/core/settings";
import { type AppInfo, readAppInfo } from "~/model/start/AppInfo";
import { UserStatus } from "~/model/start/UserStatus";
import { type DeviceDescription, deviceId } from "~/platform/device";

/** How long the start-up waits for one answer. */
const PATIENCE = 20_000;

/** The requests by which the device introduces itself and gets its remote configuration. */
export const deviceRegistration = {
  /**
   * The configuration for a stored registration; none when the back end refuses its token. Fails when there is no
   * answer, or none from the back end itself: that is no refusal.
   */
  async checkToken(status: UserStatus): Promise<AppInfo | undefined> {
    let answer: HttpAnswer | undefined;
    try {
      const headers = await loyaltyHeader();
      answer = await http.get(`${configurationUrl(status)}&idm_check=1`, { headers, timeout: PATIENCE });
      if (answer.status === 200 && ApiResponse.isSuccess(answer.body)) return readConfiguration(answer);
      appAnalytics.logFirebase("check_token_fail", { message: answer.body });
    } catch (error) {
      appAnalytics.logFirebase("check_token_fail", { message: `${error}` });
      if (isRetryableNetworkError(error)) throw error;
    }
    if (answer && answer.status >= 500) throw new NetworkError(`status ${answer.status}`);
    return undefined;
  },

  async register(device: DeviceDescription | undefined): Promise<UserStatus | undefined> {
    const body = new URLSearchParams({
      uid: await deviceId(),
      name: "Vemo App",
      notificationToken: "",
      api_version: "1.0.0",
      platform_name: `${device?.baseOs ?? null}`,
      platform_version: `${device?.release ?? null}`,
    });
    const answer = await http.post(`${settings.endpoint}/api/index/init`, { body, timeout: PATIENCE });
    if (answer.status !== 201 || !ApiResponse.isSuccess(answer.body)) return undefined;
    return new UserStatus(JsonReader.parse(answer.body));
  },

  async loadConfiguration(status: UserStatus): Promise<AppInfo | undefined> {
    const answer = await http.get(configurationUrl(status), { timeout: PATIENCE });
    return answer.status === 200 && ApiResponse.isSuccess(answer.body)
      ? readConfiguration(answer)
      : undefined;
  },
};

function configurationUrl(status: UserStatus): string {
  return `${settings.endpoint}/api/index/appInit${GlobalConfig.secureString(status)}`;
}

function readConfiguration(answer: HttpAnswer): AppInfo {
  return readAppInfo(JsonReader.parse(answer.body).object("message"));
}
