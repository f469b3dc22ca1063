import type { Language } from "./core/Devices";
import type { Fault } from "./core/Faults";
import type { Message } from "./core/Messages";
import type { ReceivedRequest } from "./core/RequestList";
import type { Order } from "./order/Order";

/** What a phone knows after a sign-in: its registration, which holds the member's token, and the member. */
interface SignIn {
  registration: Record<string, unknown> & { token: string };
  username: string;
  profile: Record<string, unknown>;
}

type Send = (path: string, request: RequestInit) => Promise<Response>;

export type Controls = ReturnType<typeof createControls>;

/** What a test tells the back ends, and learns from them. The words are the same in tests of every kind. */
export function createControls(send: Send) {
  async function control(method: string, name: string, body?: unknown): Promise<Response> {
    const headers = { "Content-Type": "application/json" };
    const response = await send(`/sandbox/${name}`, { method, headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`The sandbox refused ${name}: ${await response.text()}`);
    return response;
  }

  return {
    /** Makes the next requests to a path go wrong: one, unless told otherwise. */
    fail: (fault: Fault) => control("POST", "faults", fault),

    /** Ends what `fail` began. */
    heal: () => control("DELETE", "faults"),

    /** Changes what the app is told at its start. */
    configure: (configuration: Record<string, unknown>) => control("PATCH", "config", configuration),

    /** Sends a push. Unless told otherwise, the shopper taps it at once, and the app comes back with it. */
    push: (data: Record<string, string>, how: Record<string, string> = {}) =>
      control("POST", "push", { state: "background", data, ...how }),

    /** The shopper follows a link into the app. */
    link: (link: string, state: "closed" | "background") => control("POST", "link", { state, link }),

    /** Signs a member in on a new phone, without asking for the PIN. */
    signIn: async (phone: string, language: Language = "vi"): Promise<SignIn> =>
      (await control("POST", "sign-in", { phone, language })).json(),

    /** Every member's token expires now. */
    expireTokens: () => control("POST", "expire-tokens"),

    /** The online orders of everybody, a member's newest first. */
    orders: async (): Promise<Order[]> => (await control("GET", "orders")).json(),

    /** Takes an order to its next step. */
    moveOrder: (order: number) => control("POST", "move-order", { order }),

    /** What the back end has sent last, by SMS or e-mail. */
    async lastMessage(): Promise<Message> {
      const messages: Message[] = await (await control("GET", "messages")).json();
      return messages[0];
    },

    /** The requests that have come in during this test, or those to a path. */
    async requests(path = "/"): Promise<ReceivedRequest[]> {
      const received: ReceivedRequest[] = await (await control("GET", "requests")).json();
      return received.filter(request => request.path.startsWith(path));
    },

    /** Forgets the requests that have come in so far. */
    forgetRequests: () => control("DELETE", "requests"),
  };
}
