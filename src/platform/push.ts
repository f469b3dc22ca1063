import { deviceId } from "./device";
import { tell } from "./service";

export interface PushSubscription {
  id: string;
  token: string;
}

/** The push service. On a device: OneSignal, which reports the subscription as soon as it has one. */
export const push = {
  initialise(appId: string, onSubscription: (subscription: PushSubscription) => void): void {
    tell("push", "initialise", { appId });
    void deviceId().then(id => onSubscription({ id: `sandbox-${id}`, token: `token-${id}` }));
  },
  removeAllNotifications(): void {
    tell("push", "removeAllNotifications");
  },
  requestPermission(): void {
    tell("push", "requestPermission");
  },
  addTags(tags: Record<string, string | number>): void {
    tell("push", "addTags", tags);
  },
  removeTags(names: string[]): void {
    tell("push", "removeTags", names);
  },
};
