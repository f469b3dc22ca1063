/** No answer came: the network or the server is out of reach. */
export class NetworkError extends Error {
  override name = "NetworkError";
}

/** No answer came in the time given. */
export class TimeoutError extends Error {
  override name = "TimeoutError";
}

export type Headers = Record<string, string>;

/** A back end's answer, read to its end. */
export interface HttpAnswer {
  status: number;
  body: string;
  headers: Headers;
  /** What was asked, for the tracing log. */
  request: { url: string; headers: Headers };
  /** Stands in for an answer that said that the service is off; the shopper has been told. */
  isServiceOff?: boolean;
}

export interface HttpRequest {
  body?: BodyInit;
  headers?: Headers;
  /** Milliseconds until the request gives up; without it, it waits as long as the network does. */
  timeout?: number;
}

export const http = {
  get: (url: string, request?: HttpRequest) => send("GET", url, request),
  post: (url: string, request?: HttpRequest) => send("POST", url, request),

  /** The file behind an address; fails where there is none. */
  async download(url: string): Promise<ArrayBuffer> {
    const answer = await fetch(url);
    if (!answer.ok) throw new NetworkError(`HTTP ${answer.status} for ${withoutQuery(url)}`);
    return answer.arrayBuffer();
  },
};

async function send(method: string, url: string, request: HttpRequest = {}): Promise<HttpAnswer> {
  if (!url) throw new NetworkError("no address: the device is not registered");
  const { body, headers = {}, timeout } = request;
  const signal = timeout === undefined ? undefined : AbortSignal.timeout(timeout);
  try {
    const answer = await fetch(url, { method, body, headers, signal });
    return {
      status: answer.status,
      body: await answer.text(),
      headers: Object.fromEntries(answer.headers),
      request: { url, headers },
    };
  } catch (error) {
    const what = `${method} ${withoutQuery(url)}`;
    throw signal?.aborted ? new TimeoutError(what) : new NetworkError(what, { cause: error });
  }
}

/** An address as it may be written down: the query holds the device's token. */
export function withoutQuery(url: string): string {
  return url.split("?", 1)[0];
}

export function isRetryableNetworkError(error: unknown): boolean {
  return error instanceof NetworkError || error instanceof TimeoutError;
}
