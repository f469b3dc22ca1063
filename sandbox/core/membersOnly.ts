import { createMiddleware } from "hono/factory";
import type { Member } from "../member/Member";
import { refuse } from "./refuse";
import type { SignedRequest } from "./SandboxState";

/** Stands before the handler of a request that only a signed-in member may send, who is `c.var.member`. */
export const membersOnly = createMiddleware<{
  Variables: SignedRequest["Variables"] & { member: Member };
}>(async (c, next) => {
  const { member } = c.var.session;
  if (!member) return refuse(c, 401, "Unauthorized");
  c.set("member", member);
  return next();
});

/** Stands before what guests may ask for too. Who was a member must sign in again, and isn't taken for a guest. */
export const noEndedSession = createMiddleware<SignedRequest>(async (c, next) =>
  c.var.session.isOver ? refuse(c, 401, "Unauthorized") : next(),
);
