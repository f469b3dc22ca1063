import { makeAutoObservable, runInAction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { StorageManager } from "~/core/storage/StorageManager";
import { MemberRepository } from "~/repository/member/MemberRepository";

const BIOMETRICS = "biometricStatus";

/** What the member has switched on, and may do. */
export class UserStateProvider {
  /** Whether a fingerprint or a face may stand for the PIN. */
  isBiometricEnabled = false;
  /** Whether the member may earn and spend points. */
  readonly verified = new ApiResponse(MemberRepository.getUserState, ["members-only"], { isFresh: true });

  /** Resolves when it is known what the last member on this device has decided. */
  private readonly loaded = this.getBiometricStatus();

  constructor() {
    makeAutoObservable<this, "loaded">(this, { verified: false, loaded: false });
  }

  get isVerified(): boolean {
    return this.verified.data ?? false;
  }

  /** Lets a fingerprint or a face stand for the PIN, or no longer. */
  async enableBiometrics(isOn: boolean): Promise<void> {
    await StorageManager.setStorage(BIOMETRICS, isOn);
    runInAction(() => (this.isBiometricEnabled = isOn));
  }

  /** The next member on this device decides anew. */
  async resetData(): Promise<void> {
    await this.loaded;
    runInAction(() => (this.isBiometricEnabled = false));
    await StorageManager.clearStorageByKey(BIOMETRICS);
  }

  private async getBiometricStatus(): Promise<void> {
    const isEnabled = await StorageManager.getObjectByKey(BIOMETRICS).catch(() => undefined);
    runInAction(() => (this.isBiometricEnabled = isEnabled === true));
  }
}
