/*
 * Builds two Hono apps, one behind the other. The outer one answers the control and delivery paths
 * itself; everything else it lists, passes through the faults and hands to the inner one. That
 * checks registration and headers below /api/ and then lets the features answer. All routes share
 * one state, made once for each sandbox. Hono runs handlers in the order in which they were added,
 * so the order of the calls here decides what is checked first and who answers.
 */
import { Hono } from "hono";
import { cors } from "hono/cors";
import { checkHeaders } from "./core/checkHeaders";
import { checkRegistration } from "./core/checkRegistration";
import { continueTracing } from "./core/continueTracing";
import { controlRoutes } from "./core/controlRoutes";
import { Deliveries } from "./core/Deliveries";
import { Devices } from "./core/Devices";
import { deliveryRoutes } from "./core/deliveryRoutes";
import { Faults } from "./core/Faults";
import { type Message, Messages } from "./core/Messages";
import { RequestList } from "./core/RequestList";
import { BadRequest, refuse } from "./core/refuse";
import type { Feature, SandboxKeys, SandboxState, SignedRequest } from "./core/SandboxState";
import { sendPush } from "./core/sendPush";
import { Members } from "./member/Members";
import { nameOfStep, Orders } from "./order/Orders";
import { speakInPictures } from "./pictures/speakInPictures";
import { Confirmations } from "./sign-in/Confirmations";
import { OneTimeCodes } from "./sign-in/OneTimeCodes";
import { Wallets } from "./voucher/Wallets";

export type { SandboxKeys } from "./core/SandboxState";

export interface Sandbox {
  fetch(request: Request): Promise<Response>;
}

/** How many milliseconds each request may be under way: a slow phone, and tests that don't wait show themselves. */
const LATEST = Number(process.env.LATE ?? 0);

/** Each file `FEATURE/…Routes.ts` answers for paths of its own, with the function that has its name. */
const files = import.meta.glob<Record<string, Feature>>(["./*/*Routes.ts", "!./core/*"], { eager: true });

/** The chain's back ends, played from memory. What they send by SMS and e-mail is shown to who started them. */
export function createSandbox(keys: SandboxKeys, show: (message: Message) => void = () => {}): Sandbox {
  const requests = new RequestList();
  const faults = new Faults();
  const { state, answer } = startBackEnds(keys, show);

  const sandbox = new Hono();
  // An answer that could not be made is the caller's to see: a cut connection, or a fault in here.
  sandbox.onError(error => {
    // Throwing again makes the fetch reject, where Hono would otherwise answer with a 500 of its
    // own. This is how a dropped connection reaches the caller.
    throw error;
  });
  sandbox.use(
    cors({
      origin: "*",
      allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"],
      exposeHeaders: ["tracing"],
    }),
  );
  // Added before the catch-all, so that control requests are neither listed nor hit by faults.
  sandbox.route("/", controlRoutes({ requests, faults, state }));
  sandbox.route("/", deliveryRoutes(state));
  sandbox.all("*", async c => {
    if (LATEST > 0) await new Promise(resolve => setTimeout(resolve, Math.random() * LATEST));
    // Comes before the faults, so that a request whose connection is cut is listed too. Waiting
    // for it means that the entry has its body by the time the caller gets an answer.
    await requests.add(c.req.raw);
    // The answer is passed as a function, since the fault decides whether the back ends run at
    // all. With a status of 503 they never see the request; with a dropped answer they handle it
    // first, and its effects stay.
    return faults.play(c.req.path, () => answer(c.req.raw));
  });

  return { fetch: async request => sandbox.fetch(request) };
}

function startBackEnds(keys: SandboxKeys, show: (message: Message) => void) {
  const messages = new Messages(show);
  const deliveries = new Deliveries();
  const pushes: SandboxState["pushes"] = [];
  const state: SandboxState = {
    keys,
    devices: new Devices(keys.signingSalt),
    configuration: {},
    members: new Members(),
    pushes,
    deliveries,
    messages,
    codes: new OneTimeCodes(messages),
    confirmations: new Confirmations(),
    wallets: new Wallets(),
    quotes: new Map(),
    orders: new Orders(order => {
      const { id, status, language } = order;
      const data = { type: "linktopurchasehistory", value: `${id}_${status}` };
      // The same data goes to the notification centre's list and to the phones. For order 17 in
      // English the title is "Order 17".
      pushes.push(data);
      const title = `${{ vi: "Đơn hàng", en: "Order" }[language]} ${id}`;
      sendPush(deliveries, { title, body: nameOfStep(order, status, language), data });
    }),
  };
  const routes = new Hono<SignedRequest>();
  // Bad input that a handler reports by throwing becomes a refusal in the style of the back end
  // that was asked. Other errors go on to the outer app and its caller.
  routes.onError((error, c) => {
    if (error instanceof BadRequest) return refuse(c, 400, error.message);
    throw error;
  });
  routes.notFound(c => refuse(c, 404, "not_found"));
  const check = checkRegistration(state);
  // The first request of an installation can't be signed yet, because it is the one that fetches
  // the token. Its headers are still checked below.
  routes.use("/api/*", (c, next) => (c.req.path === "/api/index/init" ? next() : check(c, next)));
  routes.use("/api/*", checkHeaders);
  routes.use("/api/loyalty/*", continueTracing);
  routes.use(speakInPictures);
  const answered = new Map<string, string>();
  for (const [file, module] of Object.entries(files)) {
    // "./member/memberRoutes.ts" becomes "memberRoutes", and the module must export a function of
    // just that name, or the sandbox fails to start.
    const feature = module[file.replace(/^.*\/|\.ts$/g, "")](state);
    for (const { method, path } of feature.routes) {
      // One file may add several handlers for the same method and path, such as a middleware and
      // its handler. Two files may not, since the one added first would answer and hide the other.
      const other = answered.get(method + path) ?? file;
      if (other !== file) throw new Error(`Both ${other} and ${file} answer for ${method} ${path}`);
      answered.set(method + path, file);
    }
    routes.route("/", feature);
  }
  // Most outside services are only told things: no feature answers for them.
  routes.post("/services/:name/:call", async c => {
    // Parsed only to see whether it is JSON; the value is dropped. A body of null is valid JSON
    // and passes, as only a failed parse gives undefined.
    const body = await c.req.json().catch(() => undefined);
    return body === undefined ? c.text("The body is not JSON", 400) : c.body(null, 204);
  });
  return { state, answer: async (request: Request) => routes.fetch(request) };
}
