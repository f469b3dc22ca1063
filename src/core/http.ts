/** No answer came: the network or the server is out of reach. */
export class NetworkError extends Error {
  override name = "NetworkError";
}

/** No answer came in the time given. */
export class TimeoutError extends Error {
  override name = "TimeoutError";
}

/** How long a shopper waits for an answer, in milliseconds, where nothing else is said. */
export const PATIENCE = 20_000;

/** A file is larger than an answer. */
const FILE_PATIENCE = 60_000;

export type Headers = Record<string, string>;

/** A back end's answer, read to its end. */
export interface HttpAnswer {
  status: number;
  body: string;
  headers: Headers;
  /** What was asked. */
  request: { url: string; headers: Headers; body?: BodyInit };
  /** Whether the shopper has been told already why this is no success. */
  isTold?: boolean;
}

/** What an address names behind its "?". What is undefined is left out. */
export type Query = Record<string, string | number | undefined>;

export interface HttpRequest {
  query?: Query;
  body?: BodyInit;
  headers?: Headers;
  /** Milliseconds until the request gives up. */
  timeout?: number;
}

export const http = {
  get: (url: string, request?: HttpRequest) => send("GET", url, request),
  post: (url: string, request?: HttpRequest) => send("POST", url, request),

  /**
   * Fails where the server of an address can't be reached. It is told nothing else of the address, which may hold what
   * only its own page should see, or count only once.
   */
  async reach({ origin }: URL): Promise<true> {
    const signal = AbortSignal.timeout(PATIENCE);
    await fetch(origin, { method: "HEAD", mode: "no-cors", credentials: "omit", cache: "no-store", signal });
    return true;
  },

  /** The file behind an address. Fails where there is none, where it takes too long, and when nobody wants it any more. */
  async download(url: string, unwanted: AbortSignal): Promise<ArrayBuffer> {
    const signal = AbortSignal.any([unwanted, AbortSignal.timeout(FILE_PATIENCE)]);
    const answer = await fetch(url, { signal });
    if (!answer.ok) throw new NetworkError(`HTTP ${answer.status} for ${withoutQuery(url)}`);
    return answer.arrayBuffer();
  },
};

async function send(method: string, address: string, request: HttpRequest = {}): Promise<HttpAnswer> {
  if (!address) throw new NetworkError("no address: the device is not registered");
  const url = addQuery(address, request.query);
  const { body, headers = {}, timeout = PATIENCE } = request;
  const signal = AbortSignal.timeout(timeout);
  try {
    const answer = await Promise.race([fetch(url, { method, body, headers, signal }), failWith(signal)]);
    return {
      status: answer.status,
      body: await answer.text(),
      headers: Object.fromEntries(answer.headers),
      request: { url, headers, body },
    };
  } catch (error) {
    const what = `${method} ${withoutQuery(url)}`;
    throw signal.aborted ? new TimeoutError(what) : new NetworkError(what, { cause: error });
  }
}

/** A phone's own client can't be called off once it sends something, and would be waited for without end. */
function failWith(signal: AbortSignal): Promise<never> {
  return new Promise((_, reject) => signal.addEventListener("abort", () => reject(signal.reason)));
}

/** An address that names these values too, behind what it names already. */
export function addQuery(address: string, query: Query = {}): string {
  const named = Object.entries(query).flatMap(([key, value]) =>
    value === undefined ? [] : `${key}=${encodeURIComponent(value)}`,
  );
  if (named.length === 0) return address;
  return `${address}${address.includes("?") ? "&" : "?"}${named.join("&")}`;
}

/** An address as it may be written down: the query holds the device's token. */
export function withoutQuery(url: string): string {
  return url.split("?", 1)[0];
}

export function isRetryableNetworkError(error: unknown): boolean {
  return error instanceof NetworkError || error instanceof TimeoutError;
}
