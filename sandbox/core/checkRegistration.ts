/*
 * Takes the client id, token and signature from the query or, without an id there, from the body,
 * and asks the registered devices for the session. Without one the request ends here; otherwise
 * later handlers find it in the context.
 */
import type { Context } from "hono";
import { createMiddleware } from "hono/factory";
import { refuse } from "./refuse";
import type { SandboxState, SignedRequest } from "./SandboxState";

/** Lets through only what a registered installation has signed, in its address or in its body. */
export function checkRegistration({ devices }: SandboxState) {
  return createMiddleware<SignedRequest>(async (c, next) => {
    const registration = c.req.query("apiclientid") ? c.req.query() : await readFromBody(c);
    const { apiclientid, token, sign } = registration;
    // In JSON the id may be a number; as text, 100001 equals what the lookup compares with. A
    // missing token becomes "undefined", which is no issued token.
    const session = devices.find({ apiclientid: `${apiclientid}`, token: `${token}`, sign: `${sign}` });
    if (!session) return refuse(c, 401, "token_invalid");
    c.set("session", session);
    return next();
  });
}

async function readFromBody(c: Context): Promise<Record<string, unknown>> {
  const isForm = c.req.header("content-type")?.includes("form");
  // An unreadable body counts as empty, so it ends in a refusal and not in an exception.
  const body = await (isForm ? c.req.parseBody() : c.req.json()).catch(() => undefined);
  return body ?? {};
}
