import { browserTracingIntegration, captureException, init } from "@sentry/browser";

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
    // What led to the event is in it, and is cut with it.
    beforeSend: withoutQueries,
    beforeSendSpan: withoutQueries,
  });
  return error => captureException(error, { mechanism: { handled: false } });
}

/** The same with every address cut at its "?": what follows holds the device's token. */
function withoutQueries<T>(value: T): T {
  if (typeof value === "string") return value.replace(/\?[^\s"'<>]+/g, "") as T;
  if (Array.isArray(value)) return value.map(withoutQueries) as T;
  if (!isPlain(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withoutQueries(entry)])) as T;
}

function isPlain(value: unknown): value is object {
  return typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
