import { engagement } from "~/platform/engagement";
import { currentPosition, isLocationAllowed, type Position } from "~/platform/location";
import { currentStore } from "../currentStore";
import { GlobalConfig } from "../GlobalConfig";
import { settings } from "../settings";
import { StorageManager } from "../storage/StorageManager";
import { wait } from "../wait";

/** The customer id of the member to whom the device's profile belongs. */
const MEMBER_OF_PROFILE = "device_has_log_by_mo_engage";

/** How long the attributes wait for the phone's position, in milliseconds. */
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
 * Tells the engagement service who the member is. The device's profile stays theirs until they sign out, or another
 * member signs in: what it holds of one says nothing about the next.
 */
export async function moEngageTrackingUserLogin(): Promise<void> {
  const customerId = GlobalConfig.userInfoLoyalty?.customerId;
  if (customerId === undefined) return;
  const id = `${customerId}`;

  const last = await StorageManager.getObjectByKey(MEMBER_OF_PROFILE).catch(() => undefined);
  if (last === id) {
    engagement.setAlias(id);
  } else {
    if (last !== undefined) engagement.logout();
    engagement.setUniqueId(id);
    await StorageManager.setStorage(MEMBER_OF_PROFILE, id);
  }
  // Tells whom this phone has ever made known.
  await StorageManager.setStorage(id, id);
  await moEngageTrackingUserAttributes();
}

/** Ends the member's profile. What is done from now on belongs to a new one. */
export async function moEngageLogout(): Promise<void> {
  engagement.logout();
  await StorageManager.clearStorageByKey(MEMBER_OF_PROFILE);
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
  const gender = member.gender?.toLowerCase();
  if (gender === "male" || gender === "female") engagement.setGender(gender);
  if (position) engagement.setLocation(position.latitude, position.longitude);
  engagement.setBirthDate(member.birthAt);

  const store = currentStore.findCurrentOrLastStore();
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
  // The phone's own limit doesn't count what it asks its owner first.
  const tooLate = wait(PATIENCE).then(() => undefined);
  return Promise.race([currentPosition(PATIENCE).catch(() => undefined), tooLate]);
}
