import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type HttpAnswer, http, NetworkError } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { loyaltyHeader } from "~/core/loyaltyRequest";
import { settings } from "~/core/settings";
import { type AppInfo, readAppInfo } from "~/model/start/AppInfo";
import { UserStatus } from "~/model/start/UserStatus";
import { type DeviceDescription, deviceId } from "~/platform/device";

/** The requests by which the device introduces itself and gets its remote configuration. */
export const deviceRegistration = {
  /**
   * The configuration for a stored registration; none when the back end refuses its token. Fails on all else: only a
   * refused token may cost the device its registration, and the member the sign-in that hangs on it.
   */
  async checkToken(status: UserStatus): Promise<AppInfo | undefined> {
    const report = (message: string) => appAnalytics.logFirebase("check_token_fail", { message });
    try {
      const headers = await loyaltyHeader();
      const answer = await http.get(configurationUrl(status), { query: { idm_check: 1 }, headers });
      if (answer.status === 200 && ApiResponse.isSuccess(answer.body)) return readConfiguration(answer);
      const refusal = readRefusal(answer);
      if (refusal === undefined) throw new NetworkError(`status ${answer.status}`);
      report(`status ${answer.status} ${refusal}`.trimEnd());
      return undefined;
    } catch (error) {
      report(`${error}`);
      throw error;
    }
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
    const answer = await http.post(`${settings.endpoint}/api/index/init`, { body });
    if (answer.status !== 201 || !ApiResponse.isSuccess(answer.body)) return undefined;
    return new UserStatus(JsonReader.parse(answer.body));
  },

  async loadConfiguration(status: UserStatus): Promise<AppInfo | undefined> {
    // The back end doesn't know yet which language this phone speaks.
    const answer = await http.get(configurationUrl(status), { headers: await loyaltyHeader() });
    return answer.status === 200 && ApiResponse.isSuccess(answer.body)
      ? readConfiguration(answer)
      : undefined;
  },
};

function configurationUrl(status: UserStatus): string {
  return `${settings.endpoint}/api/index/appInit${GlobalConfig.secureString(status)}`;
}

/** The error key of a refusal. None where the back end is busy or broken, or where something in front of it answers. */
function readRefusal({ status, body }: HttpAnswer): string | undefined {
  if (status === 429 || status >= 500) return undefined;
  try {
    const answer = JsonReader.parse(body);
    answer.text("status");
    const key = answer.value("message");
    return typeof key === "string" && /^\w+$/.test(key) ? key : "";
  } catch {
    return status === 401 ? "" : undefined;
  }
}

function readConfiguration(answer: HttpAnswer): AppInfo {
  return readAppInfo(JsonReader.parse(answer.body).object("message"));
}
