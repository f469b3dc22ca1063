import type { Page, Request } from "playwright";

/** Follows what a phone asks for. Nobody waits for a service that is told something, nor for the sandbox's pushes. */
export function followRequests(phone: Page) {
  const open = new Set<Request>();
  let lastAnswer = 0;
  const end = (request: Request) => {
    if (open.delete(request)) lastAnswer = performance.now();
  };
  phone.on("request", request => {
    const isTold = request.method() === "POST" && request.url().includes("/services/");
    if (!isTold && request.resourceType() !== "eventsource") open.add(request);
  });
  phone.on("requestfinished", end);
  phone.on("requestfailed", end);

  return {
    /** The addresses that haven't answered yet. */
    open: () => [...open].map(request => request.url()),
    /** Milliseconds since the last answer; 0 while there are more to come. */
    restingFor: () => (open.size > 0 ? 0 : performance.now() - lastAnswer),
  };
}
