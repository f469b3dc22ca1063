import { JsonReader } from "~/core/JsonReader";

/** How the route table reads the arguments that pages are opened with. A wrong one is a fault of the caller. */

/** The page takes no argument; whatever comes is left alone. */
export const none = () => ({});

/** The argument itself under a name: a record, a list, a callback. */
export function required<K extends string>(name: K, fits: (value: unknown) => boolean) {
  return (argument: unknown) => {
    if (!fits(argument)) throw new TypeError(`the page needs ${name}`);
    return { [name]: argument };
  };
}

export function optional<K extends string>(name: K, fits: (value: unknown) => boolean, fallback?: unknown) {
  return (argument: unknown) =>
    argument === undefined || argument === null ? { [name]: fallback } : required(name, fits)(argument);
}

/** A map whose keys the page needs. */
export function map(take: (json: JsonReader) => object) {
  return (argument: unknown) => take(new JsonReader(argument));
}

/** A map that may be missing, or be anything else: then it holds no key. */
export function optionalMap(take: (json: JsonReader) => object) {
  return (argument: unknown) => take(new JsonReader(isRecord(argument) ? argument : {}));
}

export const isRecord = (value: unknown) =>
  typeof value === "object" && value !== null && !Array.isArray(value);
export const isCallback = (value: unknown) => typeof value === "function";
export const isText = (value: unknown) => typeof value === "string";
export const isInt = (value: unknown) => Number.isInteger(value);

/** A record under a key of a map. */
export function record(json: JsonReader, key: string): unknown {
  const value = json.value(key);
  if (!isRecord(value)) throw new TypeError(`the page needs "${key}"`);
  return value;
}
