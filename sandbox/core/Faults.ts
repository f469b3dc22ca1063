export interface Fault {
  /** How the path of the requests begins that the fault hits. */
  path: string;
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Milliseconds. */
  delay?: number;
  /**
   * Cuts the connection: before the request arrives, or before its answer leaves. Where the fault has an answer of its
   * own, that comes in the place of the one that is dropped.
   */
  drop?: boolean | "answer";
  /** How many requests it hits; 0 is all until the next reset. */
  times?: number;
}

/** What `fetch` fails with where the connection is to be cut. */
export class DroppedConnection extends TypeError {
  constructor(
    /** Whether the answer had begun. */
    readonly isAnswered: boolean,
  ) {
    super("The sandbox cut the connection");
  }
}

/** The faults that a test has asked for. */
export class Faults {
  private waiting: { fault: Fault; left: number }[] = [];

  add(fault: Fault) {
    this.waiting.push({ fault, left: fault.times === 0 ? Number.POSITIVE_INFINITY : (fault.times ?? 1) });
  }

  clear() {
    this.waiting = [];
  }

  /** Answers a request: as ever, or with what is to go wrong. */
  async play(path: string, answerAsEver: () => Promise<Response>): Promise<Response> {
    const hit = this.waiting.find(({ fault }) => path.startsWith(fault.path));
    if (!hit) return answerAsEver();
    hit.left -= 1;
    if (hit.left <= 0) this.waiting.splice(this.waiting.indexOf(hit), 1);

    const { status, body, headers, delay, drop } = hit.fault;
    // A server that is closed meanwhile doesn't wait for it.
    if (delay) await new Promise(resolve => setTimeout(resolve, delay).unref());
    if (drop === "answer") await answerAsEver();
    const isPlain = status === undefined && body === undefined && headers === undefined;
    if (drop === true || (drop && isPlain)) throw new DroppedConnection(drop === "answer");
    if (isPlain) return answerAsEver();
    return answer(status ?? 200, body, headers);
  }
}

function answer(status: number, body: unknown, headers?: Record<string, string>) {
  if (body === undefined) return new Response(null, { status, headers });
  const isText = typeof body === "string";
  const type = isText ? "text/plain;charset=UTF-8" : "application/json";
  return new Response(isText ? body : JSON.stringify(body), {
    status,
    headers: { "content-type": type, ...headers },
  });
}
