import { browserTracingIntegration, captureException, init } from "@sentry/browser";
import { TaggedError } from "./crash";

/** A Vietnamese phone number on its own, also one that is written in groups. */
const PHONE = /(?<![\da-z])(?:\+?84|0)(?: ?\d){9}(?![\da-z])/gi;

/** Starts the crash reporter. Returns how to tell it of an error from before. */
export function startKit(dsn: string, release: string): (error: unknown) => void {
  init({
    dsn,
    release,
    integrations: [browserTracingIntegration()],
    tracesSampleRate: 1,
    // The back ends take no headers that they don't know.
    tracePropagationTargets: [],
    dataCollection: {
      userInfo: false,
      cookies: false,
      httpHeaders: false,
      httpBodies: [],
      urlQueryParams: false,
    },
    // What led to the event is in it, and is cleaned with it.
    beforeSend(event, { originalException: error }) {
      const tags = error instanceof TaggedError ? error.tags : {};
      return withoutSecrets({ ...event, tags: { ...event.tags, ...tags } });
    },
    beforeSendSpan: withoutSecrets,
  });
  return error => captureException(error, { mechanism: { handled: false } });
}

/**
 * The same with every address cut at its "?", since what follows holds the device's token, and with no more of a phone
 * number than its last digits.
 */
function withoutSecrets<T>(value: T): T {
  if (typeof value === "string") return value.replace(/\?[^\s"'<>]+/g, "").replace(PHONE, masked) as T;
  if (Array.isArray(value)) return value.map(withoutSecrets) as T;
  if (!isPlain(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withoutSecrets(entry)])) as T;
}

function masked(phone: string): string {
  return `0*****${phone.replaceAll(" ", "").slice(-4)}`;
}

function isPlain(value: unknown): value is object {
  return typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
