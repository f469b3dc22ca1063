import { createMiddleware } from "hono/factory";

/** Adds its own stamp to the chain of a call that the app has begun to trace. */
export const continueTracing = createMiddleware(async (c, next) => {
  await next();
  const chain = c.req.header("tracing");
  if (chain) c.header("tracing", `${chain};Sandbox:${Date.now()}`);
});
