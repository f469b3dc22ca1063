import { wholeNumber } from "./utility";

/** An answer that doesn't hold what it must. */
export class JsonError extends Error {
  override name = "JsonError";
}

type Json = Record<string, unknown>;

/**
 * Reads the keys of one JSON object. It decides for the whole app what a wrong value does: a value of another type
 * than asked for fails, and so does a missing key, unless a fallback is given (`undefined` is one). Null reads as
 * missing.
 */
export class JsonReader {
  readonly #json: Json;

  constructor(json: unknown) {
    if (!isObject(json)) throw new JsonError("not an object");
    this.#json = json;
  }

  /** Reads a text that holds a JSON object. */
  static parse(text: string): JsonReader {
    return new JsonReader(JSON.parse(text));
  }

  get keys(): string[] {
    return Object.keys(this.#json);
  }

  /** The whole object as it arrived. */
  get all(): Readonly<Json> {
    return this.#json;
  }

  /** The value as it arrived. */
  value(key: string): unknown {
    return this.#json[key] ?? undefined;
  }

  text(key: string): string;
  text<T>(key: string, fallback: T): string | T;
  text(key: string, ...fallback: unknown[]): unknown {
    return this.#read(key, isText, "a text", fallback);
  }

  int(key: string): number;
  int<T>(key: string, fallback: T): number | T;
  int(key: string, ...fallback: unknown[]): unknown {
    return this.#read(key, Number.isInteger, "an integer", fallback);
  }

  /** A number with or without a fraction. */
  number(key: string): number;
  number<T>(key: string, fallback: T): number | T;
  number(key: string, ...fallback: unknown[]): unknown {
    return this.#read(key, isNumber, "a number", fallback);
  }

  bool(key: string): boolean;
  bool<T>(key: string, fallback: T): boolean | T;
  bool(key: string, ...fallback: unknown[]): unknown {
    return this.#read(key, isBool, "true or false", fallback);
  }

  object(key: string): JsonReader;
  object<T>(key: string, fallback: T): JsonReader | T;
  object(key: string, ...fallback: unknown[]): unknown {
    const json = this.#read(key, isObject, "an object", fallback);
    return isObject(json) && json === this.#json[key] ? new JsonReader(json) : json;
  }

  /**
   * A list of objects, each made into a record. One that can't be read is left out and reported: it never costs the
   * others. Where none can be read, the list can't either.
   */
  list<R>(key: string, record: (json: JsonReader) => R): R[];
  list<R, T>(key: string, record: (json: JsonReader) => R, fallback: T): R[] | T;
  list<R>(key: string, record: (json: JsonReader) => R, ...fallback: unknown[]): unknown {
    return this.#records(key, fallback, list => readable(key, list, record));
  }

  /**
   * A list of which nothing may be missing: the lines of a cart or of an order, and whatever else makes up a sum. One
   * record that can't be read fails it.
   */
  wholeList<R>(key: string, record: (json: JsonReader) => R): R[];
  wholeList<R, T>(key: string, record: (json: JsonReader) => R, fallback: T): R[] | T;
  wholeList<R>(key: string, record: (json: JsonReader) => R, ...fallback: unknown[]): unknown {
    return this.#records(key, fallback, list => list.map(json => record(new JsonReader(json))));
  }

  ints(key: string): number[];
  ints<T>(key: string, fallback: T): number[] | T;
  ints(key: string, ...fallback: unknown[]): unknown {
    const isInts = (value: unknown) => Array.isArray(value) && value.every(Number.isInteger);
    return this.#read(key, isInts, "a list of integers", fallback);
  }

  texts(key: string): string[] {
    const isTexts = (value: unknown) => Array.isArray(value) && value.every(isText);
    return this.#read(key, isTexts, "a list of texts", []) as string[];
  }

  /** The elements of a list as they arrived; none where it is missing. */
  values(key: string): unknown[] {
    return this.#read(key, Array.isArray, "a list", [[]]) as unknown[];
  }

  /** A number, or a text that holds one. A blank text reads as missing. */
  decimal(key: string): number;
  decimal<T>(key: string, fallback: T): number | T;
  decimal(key: string, ...fallback: unknown[]): unknown {
    const value = this.value(key);
    const isMissing = value === undefined || (isText(value) && !value.trim());
    if (isMissing && fallback.length > 0) return fallback[0];
    const number = isText(value) && !isMissing ? Number(value) : value;
    if (!isNumber(number)) throw new JsonError(`"${key}" is not a decimal number`);
    return number;
  }

  /** An integer, or a text that holds one: 1 and "1", but neither 1.5 nor true. */
  looseInt(key: string, fallback = 0): number {
    const value = this.value(key);
    if (value === undefined) return fallback;
    const number = isText(value) ? wholeNumber(value) : value;
    if (!Number.isInteger(number)) throw new JsonError(`"${key}" is not an integer`);
    return number as number;
  }

  /** A text, or a number as the text that it would be: "7" and 7. */
  looseText(key: string, fallback: string): string {
    const value = this.value(key);
    return isNumber(value) ? `${value}` : this.text(key, fallback);
  }

  #records<R>(key: string, fallback: unknown[], read: (list: unknown[]) => R[]): unknown {
    const list = this.#read(key, Array.isArray, "a list", fallback);
    return this.value(key) === undefined ? list : read(list as unknown[]);
  }

  #read(key: string, fits: (value: unknown) => boolean, kind: string, fallback: unknown[]): unknown {
    const value = this.value(key);
    if (value === undefined) {
      if (fallback.length > 0) return fallback[0];
      throw new JsonError(`"${key}" is missing`);
    }
    if (!fits(value)) throw new JsonError(`"${key}" is not ${kind}`);
    return value;
  }
}

/** The faults that this run has reported. A list that is loaded again has the same. */
const reported = new Set<string>();

function readable<R>(key: string, list: unknown[], record: (json: JsonReader) => R): R[] {
  const faults: unknown[] = [];
  const records = list.flatMap(json => {
    try {
      return [record(new JsonReader(json))];
    } catch (error) {
      faults.push(error);
      return [];
    }
  });
  if (faults.length > 0 && records.length === 0) throw faults[0];
  for (const fault of faults) report(key, fault);
  return records;
}

/** Says what was wrong, and nothing of what the record holds: only our own errors are known to keep it to themselves. */
function report(key: string, fault: unknown): void {
  const what = fault instanceof JsonError ? fault.message : (fault as Error).name;
  const message = `left out of "${key}": ${what}`;
  if (reported.has(message)) return;
  reported.add(message);
  reportError(new JsonError(message));
}

const isText = (value: unknown): value is string => typeof value === "string";
const isNumber = (value: unknown) => typeof value === "number" && Number.isFinite(value);
const isBool = (value: unknown) => typeof value === "boolean";
export const isObject = (value: unknown): value is Json =>
  typeof value === "object" && value !== null && !Array.isArray(value);
