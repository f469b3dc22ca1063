import { Hono } from "hono";
import { cors } from "hono/cors";
import { addressRoutes } from "./address/addressRoutes";
import { campaignRoutes } from "./campaign/campaignRoutes";
import { cartRoutes } from "./cart/cartRoutes";
import { checkoutRoutes } from "./checkout/checkoutRoutes";
import { checkRegistration } from "./core/checkRegistration";
import { continueTracing } from "./core/continueTracing";
import { controlRoutes } from "./core/controlRoutes";
import { Deliveries } from "./core/Deliveries";
import { Devices } from "./core/Devices";
import { deliveryRoutes } from "./core/deliveryRoutes";
import { Faults } from "./core/Faults";
import { type Message, Messages } from "./core/Messages";
import { pictureRoutes } from "./core/pictureRoutes";
import { RequestList } from "./core/RequestList";
import { BadRequest, refuse } from "./core/refuse";
import type { Feature, SandboxKeys, SandboxState, SignedRequest } from "./core/SandboxState";
import { flashSaleRoutes } from "./flash-sale/flashSaleRoutes";
import { gameRoutes } from "./game/gameRoutes";
import { homeRoutes } from "./home/homeRoutes";
import { leafletRoutes } from "./leaflet/leafletRoutes";
import { Members } from "./member/Members";
import { pointRoutes } from "./member/pointRoutes";
import { profileRoutes } from "./member/profileRoutes";
import { siteRoutes } from "./newsfeed/siteRoutes";
import { notificationRoutes } from "./notification/notificationRoutes";
import { historyRoutes } from "./order/historyRoutes";
import { orderRoutes } from "./order/orderRoutes";
import { priceCheckRoutes } from "./price-check/priceCheckRoutes";
import { favoriteRoutes } from "./product/favoriteRoutes";
import { productRoutes } from "./product/productRoutes";
import { quickCommerceRoutes } from "./quick-commerce/quickCommerceRoutes";
import { receiptRoutes } from "./receipt/receiptRoutes";
import { serviceRoutes } from "./services/serviceRoutes";
import { Confirmations } from "./sign-in/Confirmations";
import { confirmationRoutes } from "./sign-in/confirmationRoutes";
import { OneTimeCodes } from "./sign-in/OneTimeCodes";
import { recoveryRoutes } from "./sign-in/recoveryRoutes";
import { registrationRoutes } from "./sign-in/registrationRoutes";
import { shopLoginRoutes } from "./sign-in/shopLoginRoutes";
import { signInRoutes } from "./sign-in/signInRoutes";
import { stallRoutes } from "./stall/stallRoutes";
import { createConfiguration } from "./start/remoteConfiguration";
import { startRoutes } from "./start/startRoutes";
import { storeRoutes } from "./store/storeRoutes";
import { voucherRoutes } from "./voucher/voucherRoutes";

export type { SandboxKeys } from "./core/SandboxState";

export interface Sandbox {
  fetch(request: Request): Promise<Response>;
}

/** Every feature answers for its own paths; add a new one here. */
const features: Feature[] = [
  startRoutes,
  storeRoutes,
  signInRoutes,
  registrationRoutes,
  recoveryRoutes,
  confirmationRoutes,
  shopLoginRoutes,
  profileRoutes,
  pointRoutes,
  addressRoutes,
  receiptRoutes,
  priceCheckRoutes,
  cartRoutes,
  orderRoutes,
  historyRoutes,
  productRoutes,
  favoriteRoutes,
  notificationRoutes,
  voucherRoutes,
  homeRoutes,
  campaignRoutes,
  leafletRoutes,
  siteRoutes,
  flashSaleRoutes,
  stallRoutes,
  quickCommerceRoutes,
  checkoutRoutes,
  gameRoutes,
  serviceRoutes,
  pictureRoutes,
];

/** The chain's back ends, played from memory. What they send by SMS and e-mail is shown to who started them. */
export function createSandbox(keys: SandboxKeys, show: (message: Message) => void = () => {}): Sandbox {
  const requests = new RequestList();
  const faults = new Faults();
  const deliveries = new Deliveries();
  let backEnds = startBackEnds(keys, show);

  const controls = controlRoutes({
    requests,
    faults,
    state: () => backEnds.state,
    reset() {
      requests.clear();
      faults.clear();
      deliveries.clear();
      backEnds = startBackEnds(keys, show);
    },
  });

  const sandbox = new Hono();
  // An answer that could not be made is the caller's to see: a cut connection, or a fault in here.
  sandbox.onError(error => {
    throw error;
  });
  sandbox.use(
    cors({
      origin: "*",
      allowMethods: ["GET", "POST", "PUT", "PATCH", "DELETE"],
      exposeHeaders: ["tracing"],
    }),
  );
  sandbox.route("/", controls);
  sandbox.route(
    "/",
    deliveryRoutes(deliveries, () => backEnds.state),
  );
  sandbox.all("*", async c => {
    await requests.add(c.req.raw);
    return (await faults.play(c.req.path)) ?? backEnds.answer(c.req.raw);
  });

  return { fetch: async request => sandbox.fetch(request) };
}

function startBackEnds(keys: SandboxKeys, show: (message: Message) => void) {
  const messages = new Messages(show);
  const state: SandboxState = {
    keys,
    devices: new Devices(keys.signingSalt),
    configuration: createConfiguration(),
    members: new Members(),
    pushes: [],
    messages,
    codes: new OneTimeCodes(messages),
    confirmations: new Confirmations(),
  };
  const routes = new Hono<SignedRequest>();
  routes.onError((error, c) => {
    if (error instanceof BadRequest) return refuse(c, 400, error.message);
    throw error;
  });
  routes.notFound(c => refuse(c, 404, "not_found"));
  const check = checkRegistration(state);
  routes.use("/api/*", (c, next) => (c.req.path === "/api/index/init" ? next() : check(c, next)));
  routes.use("/api/loyalty/*", continueTracing);
  for (const feature of features) routes.route("/", feature(state));
  return { state, answer: async (request: Request) => routes.fetch(request) };
}
