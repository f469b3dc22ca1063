import { BiometricAuth, BiometryError, BiometryErrorType } from "@aparajita/capacitor-biometric-auth";

/** It wasn't the owner, or something came between: the phone has shown that itself. */
const REFUSALS = [
  BiometryErrorType.authenticationFailed,
  BiometryErrorType.userCancel,
  BiometryErrorType.userFallback,
  BiometryErrorType.systemCancel,
  BiometryErrorType.appCancel,
];

/** The phone's own way to make sure of its owner: a finger, a face, or the code that unlocks it. */
export const biometrics = {
  /** Whether the phone knows a finger or a face of its owner. */
  async isReady(): Promise<boolean> {
    return (await BiometricAuth.checkBiometry()).isAvailable;
  },

  /** False where it isn't the owner, who doesn't want to, or whose phone can't. Why it can't is handed on. */
  async authenticate(reason: string, onFault?: (message: string) => void): Promise<boolean> {
    try {
      await BiometricAuth.authenticate({ reason, allowDeviceCredential: true });
      return true;
    } catch (error) {
      const isFault = error instanceof BiometryError && !REFUSALS.includes(error.code);
      if (isFault && error.message) onFault?.(error.message);
      return false;
    }
  },
};
