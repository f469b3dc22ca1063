import { Capacitor } from "@capacitor/core";
import { Geolocation, type PermissionStatus } from "@capacitor/geolocation";

/** A browser's question may stand unanswered for ever; the phone's own can't be passed over. */
const LONGEST_QUESTION = 20_000;

export interface Position {
  latitude: number;
  longitude: number;
}

/** Whether the phone's location service is on. A browser doesn't tell; its own question decides. */
export async function locationServiceOn(): Promise<boolean> {
  if (!Capacitor.isNativePlatform()) return true;
  // The phone refuses to tell the permission while the service is off.
  return Geolocation.checkPermissions().then(
    () => true,
    () => false,
  );
}

/** Whether the app may read the location without asking. */
export async function isLocationAllowed(): Promise<boolean> {
  return Geolocation.checkPermissions().then(isGranted, () => false);
}

/** Asks for the location while the app is in use. The question shows only while the phone still asks. */
export async function allowLocation(): Promise<boolean> {
  const permissions = await Geolocation.checkPermissions();
  if (isGranted(permissions)) return true;
  if (permissions.location === "denied") return false;
  // A browser asks by itself as soon as the position is read.
  if (!Capacitor.isNativePlatform()) return true;
  return isGranted(await Geolocation.requestPermissions());
}

/** A shopper may allow only the approximate location, which will do. */
function isGranted({ location, coarseLocation }: PermissionStatus): boolean {
  return location === "granted" || coarseLocation === "granted";
}

/**
 * One position fix; fails when none comes within the time. An exact one tells a store from the next house. Where the
 * location service is off, the phone first offers to switch it on.
 */
export async function currentPosition(milliseconds: number, { isExact = false } = {}): Promise<Position> {
  const maximumAge = isExact ? 10_000 : 60_000;
  const { coords } = await Promise.race([
    Geolocation.getCurrentPosition({ timeout: milliseconds, maximumAge, enableHighAccuracy: isExact }),
    new Promise<never>((_, reject) => setTimeout(reject, LONGEST_QUESTION, new Error("no answer"))),
  ]);
  return { latitude: coords.latitude, longitude: coords.longitude };
}
