/**
 * Records what callers sent, so that it can be read back later. An entry is made from a request's
 * method, address and headers at once, and gets its body when that has been read. Readers are
 * handed the live array. Clearing puts a new one in its place, so an array handed out before keeps
 * its entries.
 */
const KEPT = 1000;

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** The last requests that the sandbox received, oldest first. */
export class RequestList {
  private requests: ReceivedRequest[] = [];

  async add(request: Request) {
    const url = new URL(request.url);
    const received: ReceivedRequest = {
      method: request.method,
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: Object.fromEntries(request.headers),
      body: undefined,
    };
    // Listed before the body is awaited, so that overlapping requests stay in the order of their
    // arrival. Until then the entry's body is undefined.
    this.requests.push(received);
    if (this.requests.length > KEPT) this.requests.shift();
    // A body can be read only once, so a clone is read and the original is left for whoever
    // answers.
    received.body = await readBody(request.clone());
  }

  all(): ReceivedRequest[] {
    return this.requests;
  }

  clear() {
    this.requests = [];
  }
}

async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get("content-type") ?? "";
  if (type.startsWith("multipart/form-data") || type.startsWith("application/x-www-form-urlencoded")) {
    const form = await request.formData().catch(() => undefined);
    // Of fields with the same name the last one wins. A form that can't be parsed leaves the body
    // undefined.
    return form && Object.fromEntries([...form].map(([name, value]) => [name, describe(value)]));
  }
  const text = await request.text();
  if (text === "") return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function describe(value: FormDataEntryValue) {
  return typeof value === "string" ? value : { name: value.name, type: value.type, size: value.size };
}
