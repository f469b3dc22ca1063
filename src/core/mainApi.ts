import { ApiResponse } from "./ApiResponse";
import { GlobalConfig } from "./GlobalConfig";
import { type HttpAnswer, type HttpRequest, http } from "./http";
import { JsonReader } from "./JsonReader";
import { settings } from "./settings";

/** A body that can't be made without a current store is given as what makes it. */
type Body = object | (() => object) | undefined;
/** Makes a record of a whole answer, whose payload stands under "message". */
type Reader<T> = (answer: JsonReader) => T;

export const JSON_TYPE = { "Content-Type": "application/json" };

/**
 * The way to ask the main back end. Each call gives what the reader makes of a successful answer. A refusal, an
 * answer that can't be read, and none at all give nothing.
 */
export const mainApi = {
  get<T>(path: string, read: Reader<T>): Promise<T | undefined> {
    return readSuccess(() => http.get(GlobalConfig.getAPIUrl(path)), read);
  },

  post<T>(path: string, body: Body, read: Reader<T>, request?: HttpRequest): Promise<T | undefined> {
    return readSuccess(
      () => http.post(GlobalConfig.getAPIUrl(path), { body: JSON.stringify(make(body)), ...request }),
      read,
    );
  },

  /** For the services that want the device's registration in the body, in front of the call's own keys. */
  postSecure<T>(path: string, body: Body, read: Reader<T>): Promise<T | undefined> {
    return readSuccess(() => {
      const secureBody = { ...GlobalConfig.currentSecureMap, ...make(body) };
      return http.post(`${settings.endpoint}/api/${path}`, { body: JSON.stringify(secureBody) });
    }, read);
  },
};

/** Does the same for a request that goes another way. */
export async function readSuccess<T>(
  ask: () => Promise<HttpAnswer>,
  read: Reader<T>,
): Promise<T | undefined> {
  try {
    const { status, body } = await ask();
    return status === 200 && ApiResponse.isSuccess(body) ? read(JsonReader.parse(body)) : undefined;
  } catch {
    return undefined;
  }
}

const make = (body: Body) => (typeof body === "function" ? body() : body);
