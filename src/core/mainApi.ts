import { ApiResponse } from "./ApiResponse";
import { GlobalConfig } from "./GlobalConfig";
import { type HttpAnswer, type HttpRequest, http } from "./http";
import { JsonReader } from "./JsonReader";
import { retry } from "./retry";
import { settings } from "./settings";

/** A body that can't be made without a current store is given as what makes it. */
type Body = object | (() => object) | undefined;
/** Makes a record of a whole answer, whose payload stands under "message". */
type Reader<T> = (answer: JsonReader) => T;

interface MainRequest extends HttpRequest {
  /** Asks once more where the network fails. */
  retries?: boolean;
  /** Takes every answer that comes with HTTP 200: some services don't keep to the envelope's status. */
  anyStatus?: boolean;
}

export const JSON_TYPE = { "Content-Type": "application/json" };

/**
 * The way to ask the main back end. Each call gives what the reader makes of a successful answer. A refusal, an
 * answer that can't be read, and none at all give nothing.
 */
export const mainApi = {
  get<T>(path: string, read: Reader<T>, request?: MainRequest): Promise<T | undefined> {
    return readSuccess(() => send(http.get, GlobalConfig.getAPIUrl(path), request), read, request);
  },

  post<T>(path: string, body: Body, read: Reader<T>, request?: MainRequest): Promise<T | undefined> {
    return readSuccess(
      () => send(http.post, GlobalConfig.getAPIUrl(path), { body: JSON.stringify(make(body)), ...request }),
      read,
      request,
    );
  },

  /** For the services that want the device's registration in the body, in front of the call's own keys. */
  postSecure<T>(path: string, body: Body, read: Reader<T>, request?: MainRequest): Promise<T | undefined> {
    const ask = () => {
      const secureBody = { ...GlobalConfig.currentSecureMap, ...make(body) };
      const url = `${settings.endpoint}/api/${path}`;
      return send(http.post, url, { body: JSON.stringify(secureBody), ...request });
    };
    return readSuccess(ask, read, request);
  },
};

/** Does the same for a request that goes another way. */
export async function readSuccess<T>(
  ask: () => Promise<HttpAnswer>,
  read: Reader<T>,
  { anyStatus = false }: MainRequest = {},
): Promise<T | undefined> {
  try {
    const { status, body } = await ask();
    const isSuccess = status === 200 && (anyStatus || ApiResponse.isSuccess(body));
    return isSuccess ? read(JsonReader.parse(body)) : undefined;
  } catch {
    return undefined;
  }
}

function send(method: typeof http.get, url: string, request?: MainRequest): Promise<HttpAnswer> {
  return request?.retries ? retry(() => method(url, request)) : method(url, request);
}

const make = (body: Body) => (typeof body === "function" ? body() : body);
