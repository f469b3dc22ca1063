/**
 * The way to the outside services (analytics, attribution, engagement, push) on a developer's machine: what they
 * are told goes to the sandbox, where it can be read. A device build puts each service's own kit behind the file
 * that bears its name; without a sandbox nothing is sent.
 */
let sandbox: string | undefined;

export function sendServicesTo(address: string | undefined): void {
  sandbox = address;
}

/** Tells a service something. Never waits, never fails. */
export function tell(service: string, call: string, body: unknown = {}): void {
  if (sandbox === undefined) return;
  const address = `${sandbox}/services/${service}/${call}`;
  const text = JSON.stringify(body);
  // Out of the way of what the shopper is doing right now.
  setTimeout(() => {
    fetch(address, { method: "POST", body: text, headers: { "Content-Type": "application/json" } }).catch(
      () => {},
    );
  });
}

/**
 * Listens to what a service reports. On a developer's machine a test speaks for it:
 * `dispatchEvent(new CustomEvent("engagement/pushClick", { detail: { type, value } }))`.
 */
export function hear<T>(service: string, report: string, listener: (value: T) => void): void {
  addEventListener(`${service}/${report}`, event => listener((event as CustomEvent<T>).detail));
}
