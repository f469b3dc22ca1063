import { hear, tell } from "./service";

export interface EngagementOptions {
  appId: string;
  /** Whether a tap on a push is reported while the app is open. */
  shouldDeliverCallbackOnForegroundClick: boolean;
  shouldTrackUserAttributeBooleanAsNumber: boolean;
}

/** What the sender of a marketing push or an in-app message wrote into it for the app. */
export type EngagementData = Record<string, unknown>;

/** The engagement service: profile, in-app messages and marketing pushes. On a device: MoEngage. */
export const engagement = {
  create(options: EngagementOptions): void {
    tell("engagement", "create", options);
  },
  /** Starts the service; also run again when the app comes back to the foreground. */
  initialise(): void {
    tell("engagement", "initialise");
  },
  /** Set before the service starts: the tap that opened the app is reported first. */
  onPushClick(listener: (data: EngagementData) => void): () => void {
    return hear("engagement", "pushClick", listener);
  },
  onInAppClick(listener: (data: EngagementData) => void): () => void {
    return hear("engagement", "inAppClick", listener);
  },
  showInApp(): void {
    tell("engagement", "showInApp");
  },
  showNudge(): void {
    tell("engagement", "showNudge");
  },
  getSelfHandledInApp(): void {
    tell("engagement", "getSelfHandledInApp");
  },
  registerForPush(): void {
    tell("engagement", "registerForPush");
  },
  requestPushPermission(): void {
    tell("engagement", "requestPushPermission");
  },
  setAppStatus(status: "install" | "update"): void {
    tell("engagement", "setAppStatus", { status });
  },
  /** Makes the device's profile that of a member. */
  setUniqueId(id: string): void {
    tell("engagement", "setUniqueId", { id });
  },
  /** Adds a member to the profile that the device has. */
  setAlias(id: string): void {
    tell("engagement", "setAlias", { id });
  },
  setUserName(name: string): void {
    tell("engagement", "setUserName", { name });
  },
  setFirstName(name: string): void {
    tell("engagement", "setFirstName", { name });
  },
  setLastName(name: string): void {
    tell("engagement", "setLastName", { name });
  },
  setEmail(email: string): void {
    tell("engagement", "setEmail", { email });
  },
  setGender(gender: "male" | "female"): void {
    tell("engagement", "setGender", { gender });
  },
  setLocation(latitude: number, longitude: number): void {
    tell("engagement", "setLocation", { latitude, longitude });
  },
  setBirthDate(date: string): void {
    tell("engagement", "setBirthDate", { date });
  },
  setUserAttribute(name: string, value: unknown): void {
    tell("engagement", "setUserAttribute", { name, value });
  },
  trackEvent(name: string, properties: Record<string, unknown>): void {
    tell("engagement", "trackEvent", { name, properties });
  },
  logout(): void {
    tell("engagement", "logout");
  },
};
