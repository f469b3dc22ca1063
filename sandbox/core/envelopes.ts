import type { Context } from "hono";

const API_VERSION = 2;

export type Answering = Pick<Context, "json">;

/** The main back end's answer. Some operations add keys of their own beside the message. */
export function success(c: Answering, message: unknown, extra: Record<string, unknown> = {}) {
  return c.json({ APIVer: API_VERSION, status: "success", message, ...extra });
}

export function failure(c: Answering, message: unknown, extra: Record<string, unknown> = {}) {
  return c.json({ APIVer: API_VERSION, status: "error", message, ...extra });
}

export interface Refusal {
  code: number;
  message: string;
  title?: string;
  data?: Record<string, unknown>;
}

/** The loyalty back end's answer. */
export function loyaltySuccess(c: Answering, data: Record<string, unknown> = {}) {
  return c.json({ APIVer: API_VERSION, status: "success", message: accepted(data) });
}

/** A refusal that the member is to read comes with HTTP 200; other statuses tell of a faulty request. */
export function loyaltyFailure(c: Answering, refusal: Refusal, status: 200 | 400 | 401 | 404 = 200) {
  return c.json({ APIVer: API_VERSION, status: "error", message: refused(refusal, status) }, status);
}

export function accepted(data: Record<string, unknown>) {
  return { data, succeeded: true, error: null, statusCode: 200, message: null };
}

export function refused({ code, message, title = "", data }: Refusal, statusCode = 200) {
  return { data: data ?? null, succeeded: false, error: { code, message, title }, statusCode, message: null };
}
