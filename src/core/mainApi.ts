import { type Answer, lost, type Refusal, TOLD } from "./Answer";
import { checkAnswer } from "./checkAnswer";
import { forThisMember, OtherMember } from "./currentMember";
import { GlobalConfig } from "./GlobalConfig";
import { type Headers, type HttpAnswer, type HttpRequest, http, type Query } from "./http";
import { JsonReader } from "./JsonReader";
import { shopperHeader } from "./loyaltyRequest";
import { retry } from "./retry";
import { settings } from "./settings";

/** What can't be made without a current store is given as what makes it. */
type Made<T> = T | (() => T);
/** Makes a record of a whole answer, whose payload stands under "message". */
type Reader<T> = (answer: JsonReader) => T;
/** The same for a refusal, whose HTTP status may tell more. */
type RefusalReader<T> = (refusal: JsonReader, status: number) => T | undefined;

/** Reads a refusal as `R`, for those who need its words. */
export interface MainRequest<R> {
  /** What the address names besides the device's registration. */
  query?: Made<Query>;
  /**
   * What the request is. Most are a plain text that holds JSON; the back end wants some otherwise:
   * - "json": as JSON by its name, for what it keeps of its customers and of what they do;
   * - "secure": with the device's registration in front of the text, and not in the address;
   * - "cart": as JSON, with headers that say who asks, for the cart and its order;
   * - "form": as a form.
   */
  as?: "json" | "secure" | "cart" | "form";
  /** Milliseconds until the request gives up. */
  timeout?: number;
  /** Asks once more where the network fails, or once after each of these pauses in milliseconds. */
  retries?: boolean | number[];
  /**
   * Takes every answer that comes with HTTP 200: some services don't keep to the envelope's status. With "missing" only
   * those besides that have none.
   */
  anyStatus?: boolean | "missing";
  /** Goes by the envelope's status alone: some services name a success with whatever HTTP status. */
  anyHttpStatus?: boolean;
  refused?: RefusalReader<R>;
  /** For what the loyalty back end has a part in: it may be off, or refuse the member's token. */
  ofMember?: boolean;
}

/** What a gateway says in the place of the back end, which may have done all the same what it was asked to do. */
const GATEWAY = [502, 503, 504];

/**
 * The way to ask the main back end. Each call gives what the reader makes of a successful answer. A refusal, an
 * answer that can't be read, and none at all give nothing. Who looks for one thing has null stand for an answer that
 * there is none: `noSuchThing` finds it in a refusal.
 */
export const mainApi = {
  get<T>(path: string, read: Reader<T>, request: MainRequest<T> = {}): Promise<T | undefined> {
    return dataOrRefusal(() => fetchFrom(path, request), read, request);
  },

  /** The same for who must tell a refusal from a loss. */
  look<T, R>(path: string, read: Reader<T>, request: MainRequest<R>): Promise<Answer<T, R>> {
    return answerOf(() => fetchFrom(path, request), read, request);
  },

  post<T>(
    path: string,
    body: Made<object> | undefined,
    read: Reader<T>,
    request: MainRequest<T> = {},
  ): Promise<T | undefined> {
    return dataOrRefusal(() => send(path, body, request), read, request);
  },

  /** Has something changed. The answer tells a refusal from a loss, after which the change may have been made. */
  change<T, R = Refusal>(
    path: string,
    body: Made<object> | undefined,
    read: Reader<T>,
    request: MainRequest<R> = {},
  ): Promise<Answer<T, R>> {
    const refused = request.refused ?? (readRefusal as RefusalReader<unknown> as RefusalReader<R>);
    return answerOf(() => send(path, body, request), read, { ...request, refused });
  },
};

async function fetchFrom<R>(path: string, request: MainRequest<R>) {
  return http.get(addressOf(path, request), await describe(request));
}

async function send<R>(path: string, body: Made<object> | undefined, request: MainRequest<R>) {
  const sent = body && write(make(body), request);
  return http.post(addressOf(path, request), await describe(request, sent));
}

/** Reads a refusal that only says that there is no such thing. One with a code is about the request. */
export function noSuchThing(refusal: JsonReader, status = 200): null | undefined {
  return status === 200 && refusal.value("code") === undefined ? null : undefined;
}

const readRefusal = (refusal: JsonReader): Refusal => ({
  isLocked: false,
  errorTitle: "",
  errorMsg: refusal.text("message", "") || lost().failure,
});

async function dataOrRefusal<T>(
  ask: () => Promise<HttpAnswer>,
  read: Reader<T>,
  request: MainRequest<T>,
): Promise<T | undefined> {
  const answer = await answerOf(ask, read, request);
  if ("data" in answer) return answer.data;
  return "refusal" in answer ? answer.refusal : undefined;
}

async function answerOf<T, R>(
  ask: () => Promise<HttpAnswer>,
  read: Reader<T>,
  { retries, anyStatus, anyHttpStatus, refused, ofMember }: MainRequest<R>,
): Promise<Answer<T, R>> {
  const send = ofMember ? forThisMember(ask) : ask;
  try {
    const answer = await (retries ? retry(send, retries === true ? undefined : retries) : send());
    const { status, body, isTold } = ofMember ? await checkAnswer(answer) : answer;
    if (isTold) return TOLD;
    const json = JsonReader.parse(body);
    const named = json.value("status");
    const isTaken = anyStatus === "missing" ? named === undefined : anyStatus;
    const isSuccess = status === 200 ? isTaken || named === "success" : anyHttpStatus && named === "success";
    if (isSuccess) return { data: read(json) };
    if (named === undefined && GATEWAY.includes(status)) return lost();
    const refusal = refused?.(json, status);
    if (refusal !== undefined) return { refusal };
    return lost(json.text("message", "") || undefined);
  } catch (error) {
    if (error instanceof OtherMember) return TOLD;
    // No answer came, or none that can be read.
  }
  return lost();
}

function addressOf(path: string, { as }: MainRequest<unknown>): string {
  return as === "secure" ? `${settings.endpoint}/api/${path}` : GlobalConfig.getAPIUrl(path);
}

function write(body: object, { as }: MainRequest<unknown>): BodyInit {
  if (body instanceof FormData) return body;
  if (as === "form") return new URLSearchParams(body as Record<string, string>);
  return JSON.stringify(as === "secure" ? { ...GlobalConfig.currentSecureMap, ...body } : body);
}

async function describe(request: MainRequest<unknown>, body?: BodyInit): Promise<HttpRequest> {
  const { query, timeout } = request;
  return { query: query && make(query), headers: await headersOf(request, body), body, timeout };
}

async function headersOf({ as }: MainRequest<unknown>, body?: BodyInit): Promise<Headers> {
  if (as === "cart") return shopperHeader();
  if (as === "json") return { "Content-Type": "application/json" };
  // The browser names a form's kind itself.
  return typeof body === "string" ? { "Content-Type": "text/plain; charset=utf-8" } : {};
}

const make = <T extends object>(made: Made<T>): T => (typeof made === "function" ? made() : made);
