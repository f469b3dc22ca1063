import { whenIdle } from "./idle";

/**
 * The way to the outside services (analytics, attribution, engagement, push) on a developer's machine: what they
 * are told goes to the sandbox, where it can be read. A device build puts each service's own kit behind the file
 * that bears its name; without a sandbox nothing is sent.
 */
let sandbox: string | undefined;

export function sendServicesTo(address: string | undefined): void {
  sandbox = address;
}

const waiting: { path: string; body: string }[] = [];

/** Tells a service something. Never waits, never fails. */
export function tell(service: string, call: string, body: unknown = {}): void {
  if (sandbox === undefined) return;
  waiting.push({ path: `${service}/${call}`, body: JSON.stringify(body) });
  if (waiting.length === 1) void whenIdle().then(sendWaiting);
}

/** Sends what waits in its order, out of the way of what the shopper is doing. */
async function sendWaiting(): Promise<void> {
  while (waiting.length > 0) {
    const { path, body } = waiting[0];
    const headers = { "Content-Type": "application/json" };
    await fetch(`${sandbox}/services/${path}`, { method: "POST", body, headers, keepalive: true }).catch(
      () => {},
    );
    waiting.shift();
  }
}

/**
 * Listens to what a service reports. On a developer's machine a test speaks for it:
 * `dispatchEvent(new CustomEvent("engagement/pushClick", { detail: { type, value } }))`.
 */
export function hear<T>(service: string, report: string, listener: (value: T) => void): void {
  addEventListener(`${service}/${report}`, event => listener((event as CustomEvent<T>).detail));
}
