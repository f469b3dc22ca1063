/*
 * Checks a JSON body against a table of names and kinds and returns just the fields in that table,
 * typed accordingly. Fields are checked in the table's order, and the first bad one throws a
 * BadRequest that names it, such as "state_invalid". The caller's error handler has to turn that
 * into an answer.
 */
import type { Context } from "hono";
import { decrypt } from "./decrypt";
import { BadRequest } from "./refuse";
import type { SandboxKeys } from "./SandboxState";

interface Values {
  text: string;
  number: number;
  boolean: boolean;
  object: Record<string, unknown>;
  list: unknown[];
  /** A text that only the back end may read. */
  encrypted: string;
}
type Kind = keyof Values;
/** "text?" may be missing or null. */
type Fields = Record<string, Kind | `${Kind}?`>;
/**
 * Derives the result from the table: { state: "text", data: "object?" } gives a string and an
 * object or undefined.
 */
type Body<F extends Fields> = {
  [Name in keyof F]: F[Name] extends `${infer K extends Kind}?`
    ? Values[K] | undefined
    : F[Name] extends Kind
      ? Values[F[Name]]
      : never;
};

/** The fields of a JSON body. One that is missing or of another kind refuses the request. */
export async function readBody<F extends Fields>(
  c: Context,
  fields: F,
  keys?: SandboxKeys,
): Promise<Body<F>> {
  const body = await c.req.json().catch(() => undefined);
  // An array counts as "list" and null has no kind, so both are refused like a body that isn't
  // JSON.
  if (kindOf(body) !== "object") throw new BadRequest("body_invalid");
  const values = Object.entries(fields).map(([name, field]) => {
    const kind = field.replace("?", "") as Kind;
    const value = kind === "encrypted" ? decrypt(body[name], keys) : body[name];
    // Looks at the raw field, not at the decrypted value: an optional encrypted field that can't
    // be decrypted is refused, not taken for missing.
    const isLeftOut = field.endsWith("?") && (body[name] ?? undefined) === undefined;
    if (isLeftOut) return [name, undefined];
    if (kindOf(value) !== (kind === "encrypted" ? "text" : kind)) throw new BadRequest(`${name}_invalid`);
    return [name, value];
  });
  return Object.fromEntries(values);
}

function kindOf(value: unknown): Kind | undefined {
  if (Array.isArray(value)) return "list";
  if (typeof value === "string") return "text";
  if (typeof value === "number" || typeof value === "boolean") return typeof value as "number" | "boolean";
  return value !== null && typeof value === "object" ? "object" : undefined;
}
