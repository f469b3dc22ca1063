import { GlobalConfig } from "./GlobalConfig";

/** One stamp of a tracing chain: who, and when in milliseconds. */
export function appTracing(): string {
  return `ZuApp:${Date.now()}`;
}

/** The header that traces a request while the remote configuration asks for it. */
export function addHeaderTracing(): Record<string, string> {
  return GlobalConfig.appInfo?.tracing ? { tracing: appTracing() } : {};
}

/** The chain with one more stamp, which never lies before the last one. */
export function appendTimestamp(chain: string): string {
  const stamps = chain.split(";");
  const last = stamps.at(-1)?.split(":").at(-1) ?? "";
  if (stamps.length > 1 && /^\d+$/.test(last) && Date.now() - Number(last) < 1) {
    return `${chain};ZuApp:${Number(last) + 10}`;
  }
  return `${chain};${appTracing()}`;
}
