import { deviceId } from "./device";
import { hear, isServed, tell } from "./service";

export interface PushSubscription {
  id: string;
  token: string;
}

export interface PushMessage {
  /** What the message carries for the app; nothing where it only tells something. */
  data?: Record<string, unknown>;
  /** The web page that a message without data may lead to. */
  launchUrl?: string;
}

/** The push service. On a device: OneSignal, which reports the subscription as soon as it has one. */
export const push = {
  initialise(appId: string, onSubscription: (subscription: PushSubscription) => void): void {
    tell("push", "initialise", { appId });
    if (isServed()) void deviceId().then(id => onSubscription({ id: `sandbox-${id}`, token: `token-${id}` }));
  },
  /** A message was tapped, perhaps the one that opened the app. */
  onClick(listener: (message: PushMessage) => void): () => void {
    return hear("push", "click", listener);
  },
  /** A message has come while the app is open. The phone shows it as ever. */
  onArrival(listener: (message: PushMessage) => void): () => void {
    return hear("push", "arrival", listener);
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
