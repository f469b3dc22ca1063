import { Device } from "@capacitor/device";

export interface DeviceDescription {
  baseOs: string;
  release: string;
  model: string;
}

/** What the phone says of itself. */
export async function describeDevice(): Promise<DeviceDescription> {
  const info = await Device.getInfo();
  return { baseOs: info.operatingSystem, release: info.osVersion, model: info.model };
}

/** The language that the phone speaks, such as "vi" or "en". */
export const phoneLanguage = () => navigator.language.split("-")[0];

let uid: Promise<string> | undefined;

/**
 * The device's unique identifier. It stays the same for the whole installation; a browser without room to keep it has
 * another one in each run.
 */
export function deviceId(): Promise<string> {
  uid ??= Device.getId().then(
    id => id.identifier,
    () => crypto.getRandomValues(new Uint32Array(4)).join("-"),
  );
  return uid;
}
