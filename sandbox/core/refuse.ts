import type { Context } from "hono";
import { failure, loyaltyFailure } from "./envelopes";

/** What a handler throws when the body of a request is not as agreed. */
export class BadRequest extends Error {}

/** Refuses a faulty request as the back end does that it went to: only the loyalty one uses the HTTP status. */
export function refuse(c: Context, status: 400 | 401 | 404, message: string) {
  return c.req.path.startsWith("/api/loyalty/")
    ? loyaltyFailure(c, { code: status, message }, status)
    : failure(c, message, { code: `${status}` });
}
