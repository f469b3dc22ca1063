import { whenIdle } from "./idle";

/**
 * The way to the outside services (analytics, attribution, engagement, push, links) on a developer's machine: what
 * they are told goes to the sandbox, where it can be read, and what they report comes from there. A device build
 * puts each service's own kit behind the file that bears its name; without a sandbox nothing is sent.
 */
let sandbox: string | undefined;

export function sendServicesTo(address: string | undefined): void {
  sandbox = address;
}

/** Whether anybody answers. Where not, a service says so at once, and what only it could do isn't offered. */
export function isServed(): boolean {
  return sandbox !== undefined;
}

const waiting: { path: string; body: string }[] = [];
let allSent = Promise.resolve();

/** Tells a service something. Never waits, never fails. */
export function tell(service: string, call: string, body: unknown = {}): void {
  if (sandbox === undefined) return;
  waiting.push({ path: `${service}/${call}`, body: JSON.stringify(body) });
  if (waiting.length === 1) allSent = whenIdle().then(sendWaiting);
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

/** Tells a service something that it shows a page of its own for. Its address may be a path of the sandbox. */
export function showPage(service: string, call: string, body: unknown, address: string): void {
  tell(service, call, body);
  if (sandbox !== undefined) window.open(new URL(address, sandbox), "_blank", "noopener");
}

/** Asks a service something, once it knows all that it was told. Nothing when there is no answer to read. */
export async function ask<T>(service: string, question: string): Promise<T | undefined> {
  if (sandbox === undefined) return undefined;
  await allSent;
  try {
    const answer = await fetch(`${sandbox}/services/${service}/${question}`);
    return answer.ok ? await answer.json() : undefined;
  } catch {
    return undefined;
  }
}

type Listener = (value: unknown) => void;

const listeners = new Map<string, Set<Listener>>();
let unheard: { report: string; value: unknown }[] = [];

/** Listens to what a service reports, also to what it has reported before anybody listened. Returns how to stop that. */
export function hear<T>(service: string, report: string, listener: (value: T) => void): () => void {
  const name = `${service}/${report}`;
  const heard = listeners.get(name) ?? new Set();
  listeners.set(name, heard.add(listener as Listener));
  const missed = unheard;
  unheard = [];
  for (const it of missed) announce(it.report, it.value);
  return () => void heard.delete(listener as Listener);
}

/** What a service reports next. What it has reported before was about something else. */
export function hearNext<T>(service: string, report: string): Promise<T> {
  return new Promise(resolve => {
    let isNew = false;
    const stop = hear<T>(service, report, value => {
      if (!isNew) return;
      stop();
      resolve(value);
    });
    isNew = true;
  });
}

/** Reports something in the place of a service. The name is the service's and the report's, with "/" between. */
export function announce(report: string, value: unknown): void {
  const heard = listeners.get(report);
  if (heard?.size) for (const listener of heard) listener(value);
  else unheard.push({ report, value });
}
