import { Hono } from "hono";
import type { SignedRequest } from "../core/SandboxState";
import { answerWithStalls } from "./answerWithStalls";
import { stalls } from "./stalls";

export function stallRoutes() {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/gh/listGh", c => answerWithStalls(c, stalls, "ghId"));

  return routes;
}
