import { runInAction, when } from "mobx";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { inThisRun, read } from "~/core/read";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { isNullOrEmpty } from "~/core/utility";
import type { AppInfo } from "~/model/start/AppInfo";
import { UserStatus } from "~/model/start/UserStatus";
import { type DeviceDescription, describeDevice } from "~/platform/device";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { savedMember } from "~/repository/member/savedMember";
import { deviceRegistration } from "~/repository/start/deviceRegistration";
import { ThemeManager } from "~/theme/ThemeManager";
import { navigator } from "~/ui/navigator/Navigator";
import { firstPageFilled } from "./firstPageShown";

/** Brings the device's registration and the remote configuration into place, once per start. */
export class InitAPIBloc {
  /** Whether the back end has only just met this device, and so knows nothing of its language yet. */
  isNewDevice = false;

  /** False when there is no usable answer; then everything stays as it was. */
  async init(): Promise<boolean> {
    const [stored, device] = await Promise.all([
      storedRegistration(),
      describeDevice().catch(() => undefined),
    ]);
    runInAction(() => {
      GlobalConfig.deviceName = device?.model ?? "";
      GlobalConfig.osVersion = device?.release ?? "";
    });
    try {
      const kept = stored && (await deviceRegistration.checkToken(stored));
      if (stored && kept) return this.onFinish(stored, kept);
      return await this.initApi(device);
    } catch {
      // No answer is no refusal: the stored registration stays for the next try.
      return false;
    }
  }

  private async initApi(device: DeviceDescription | undefined): Promise<boolean> {
    const status = await deviceRegistration.register(device);
    const appInfo = status && (await deviceRegistration.loadConfiguration(status));
    this.isNewDevice = true;
    return status && appInfo ? this.onFinish(status, appInfo) : false;
  }

  private onFinish(status: UserStatus, appInfo: AppInfo): boolean {
    runInAction(() => {
      GlobalConfig.setUserStatus(status);
      GlobalConfig.appInfo = appInfo;
    });
    appOneSignal.initOneSignal(firstPageFilled());
    read(ThemeManager).changeTheme();
    void (appInfo.tokenValid ? restoreMember() : endSession());
    return true;
  }
}

/** Fails where the device's store does: a registration that is there must not be replaced. */
export async function storedRegistration(): Promise<UserStatus | undefined> {
  const text = await EncrypStorageManager.getObjectByKey("init_info");
  try {
    const status = text ? new UserStatus(JsonReader.parse(text)) : undefined;
    return isNullOrEmpty(status?.token) ? undefined : status;
  } catch {
    return undefined;
  }
}

/**
 * A member whose sign-in has ended while the app was closed learns it at home, as one whose ends while the app runs.
 * Who has signed out, or never in, has left no profile. The configuration may not know of a sign-in that still counts:
 * only a refused profile ends it.
 */
async function endSession(): Promise<void> {
  if (!(await savedMember.isKept())) return;
  if (!(await MemberRepository.isSignInOver())) await restoreMember();
  await inThisRun(when(() => navigator.pageName === "/home"));
  // Whoever couldn't wait for the answer may have signed in again by now.
  if (!GlobalConfig.isLogin) await events.unauthorised.announce();
}

/** Signs the member in again who was signed in when the app was last open. */
async function restoreMember(): Promise<void> {
  const profile = await savedMember.fetchUserInfo();
  if (profile && !GlobalConfig.userInfoLoyalty) {
    runInAction(() => (GlobalConfig.userInfoLoyalty = profile));
  }
}
