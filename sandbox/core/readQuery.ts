import type { Context } from "hono";
import { BadRequest } from "./refuse";

/** The whole numbers of a query, by name. One that is missing or no number refuses the request. */
export function readQuery<N extends string>(c: Context, ...names: N[]): Record<N, number> {
  const numbers = names.map(name => {
    const value = c.req.query(name) ?? "";
    if (!/^-?\d+$/.test(value)) throw new BadRequest(`${name}_invalid`);
    return [name, Number(value)];
  });
  return Object.fromEntries(numbers);
}
