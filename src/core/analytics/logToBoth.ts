import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";

export type Values = Record<string, unknown>;

/** Sends an event to the analytics and to the attribution service. */
export function logToBoth(name: string, values?: Values): void {
  analytics.logEvent(name, values);
  attribution.logEvent(name, values);
}

/** An event id as the reports write it. */
export function dotted(code: string): string {
  return code.replaceAll("_", ".");
}
