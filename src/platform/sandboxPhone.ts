import { handOnLink } from "./dynamicLinks";
import { leaveAndComeBack } from "./leaveAndComeBack";
import { announce } from "./service";
import { showInTray, type TrayNotice } from "./tray";

/** What reaches a developer's phone from outside the app. `POST /sandbox/push` and `POST /sandbox/link` send it. */
export interface Delivery {
  /** Where the app is meanwhile. One that is closed starts with the tap. */
  state: "closed" | "background" | "open";
  /** What a service reports when the shopper taps it. */
  tap: { report: string; value: unknown };
  /** What the phone shows of it while the app is open; without it, it is tapped at once. */
  notice?: TrayNotice;
}

/** Plays what the phone and the outside services do with all that the sandbox sends. Returns how to stop. */
export function receiveFrom(sandbox: string): () => void {
  const deliveries = new EventSource(`${sandbox}/sandbox/deliveries`);
  deliveries.onmessage = ({ data }) => receive(JSON.parse(data));
  return () => deliveries.close();
}

function receive({ state, tap: { report, value }, notice }: Delivery): void {
  const tap = () => (report === "dynamicLinks/link" ? handOnLink(String(value)) : announce(report, value));
  if (state === "open" && notice) {
    showInTray(notice, tap);
    if (report === "push/click") announce("push/arrival", value);
    return;
  }
  if (state === "background") leaveAndComeBack();
  tap();
}
