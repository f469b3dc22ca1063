import { BiometricAuth } from "@aparajita/capacitor-biometric-auth";

/** The phone's own way to make sure of its owner: a finger, a face, or the code that unlocks it. */
export const biometrics = {
  /** Whether the phone knows a finger or a face of its owner. */
  async isReady(): Promise<boolean> {
    return (await BiometricAuth.checkBiometry()).isAvailable;
  },

  /** False where it isn't the owner, who doesn't want to, or whose phone has no such thing. */
  async authenticate(reason: string): Promise<boolean> {
    try {
      await BiometricAuth.authenticate({ reason, allowDeviceCredential: true });
      return true;
    } catch {
      return false;
    }
  },
};
