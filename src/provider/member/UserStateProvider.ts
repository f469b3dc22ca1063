import { makeAutoObservable } from "mobx";
import { StorageManager } from "~/core/storage/StorageManager";

/** What the member has switched on. */
export class UserStateProvider {
  /** Whether a fingerprint or a face may stand for the PIN. */
  isBiometricEnabled = false;

  constructor() {
    makeAutoObservable(this);
  }

  /** The next member on this device decides anew. */
  async resetData(): Promise<void> {
    this.isBiometricEnabled = false;
    await StorageManager.clearStorageByKey("biometricStatus");
  }
}
