import { engagement } from "~/platform/engagement";
import { currentPosition, isLocationAllowed, type Position } from "~/platform/location";
import { GlobalConfig } from "../GlobalConfig";
import { settings } from "../settings";
import { StorageManager } from "../storage/StorageManager";
import { storeOfEvents } from "./storeOfEvents";

/** Present once the device's profile belongs to a member. */
const DEVICE_HAS_MEMBER = "device_has_log_by_mo_engage";

/** How long the attributes wait for the phone's position. */
const PATIENCE = 5000;

export function initMoEngage(): void {
  engagement.create({
    appId: settings.engagementAppId,
    shouldDeliverCallbackOnForegroundClick: true,
    shouldTrackUserAttributeBooleanAsNumber: false,
  });
  engagement.showInApp();
  engagement.showNudge();
  engagement.getSelfHandledInApp();
  engagement.initialise();
  engagement.registerForPush();
  engagement.requestPushPermission();
}

export function reInitMoEngageOnResume(): void {
  engagement.initialise();
}

/**
 * Tells the engagement service who the member is. The first one on a device gives its profile the id; every later
 * sign-in is an alias of it.
 */
export async function moEngageTrackingUserLogin(): Promise<void> {
  const customerId = GlobalConfig.userInfoLoyalty?.customerId;
  if (customerId === undefined) return;
  const id = `${customerId}`;

  const known = await Promise.all([id, DEVICE_HAS_MEMBER].map(StorageManager.checkHasKey));
  if (known.includes(true)) {
    engagement.setAlias(id);
  } else {
    engagement.setUniqueId(id);
    await StorageManager.setStorage(DEVICE_HAS_MEMBER, id);
  }
  await StorageManager.setStorage(id, id);
  await moEngageTrackingUserAttributes();
}

/** Tells the engagement service what is known of the member, and after a registration that there was one. */
export async function moEngageTrackingUserAttributes({ trackRegister = false } = {}): Promise<void> {
  const position = await findPosition();
  const member = GlobalConfig.userInfoLoyalty;
  if (!member) return;

  engagement.setUserName(member.firstName);
  engagement.setFirstName(member.firstName);
  engagement.setLastName(member.lastName);
  engagement.setEmail(member.email);
  engagement.setGender(member.gender === "Male" ? "male" : "female");
  if (position) engagement.setLocation(position.latitude, position.longitude);
  engagement.setBirthDate(member.birthAt);

  const store = storeOfEvents();
  if (store) {
    engagement.setUserAttribute("store", store.name);
    engagement.setUserAttribute("site_code", store.siteCode);
    engagement.setUserAttribute("region", store.regionID);
  }
  if (trackRegister) {
    engagement.trackEvent("Registration Completed", {
      user_name: member.firstName,
      unique_id: member.customerId ?? 0,
      email: member.email,
    });
  }
}

/** Where the phone is, if the app may know without asking. */
async function findPosition(): Promise<Position | undefined> {
  if (!(await isLocationAllowed())) return undefined;
  return currentPosition(PATIENCE).catch(() => undefined);
}
