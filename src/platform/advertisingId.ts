import { deviceId } from "./device";
import { isServed } from "./service";

/**
 * By which advertisers know the phone. None until it has been read, or where its owner refuses. On a device: the
 * advertising ID of Google Play services.
 */
export const advertisingId = {
  value: undefined as string | undefined,

  async read(): Promise<void> {
    if (isServed()) this.value = `sandbox-${await deviceId()}`;
  },
};
