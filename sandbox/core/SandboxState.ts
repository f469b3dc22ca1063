import type { Hono } from "hono";
import type { Quote } from "../checkout/Quote";
import type { Members } from "../member/Members";
import type { Orders } from "../order/Orders";
import type { Confirmations } from "../sign-in/Confirmations";
import type { OneTimeCodes } from "../sign-in/OneTimeCodes";
import type { RemoteConfiguration } from "../start/remoteConfiguration";
import type { Wallets } from "../voucher/Wallets";
import type { Deliveries } from "./Deliveries";
import type { Device, Devices, Session } from "./Devices";
import type { Messages } from "./Messages";

/** The secrets that the app and its back ends share. */
export interface SandboxKeys {
  appKey: string;
  signingSalt: string;
  clientSecret: string;
}

/** What the features of the sandbox share. What only one feature knows stays inside its routes. */
export interface SandboxState {
  keys: SandboxKeys;
  devices: Devices;
  /** What a test has changed in what the app is told at its start. */
  configuration: RemoteConfiguration;
  members: Members;
  /** What the push messages carried that were sent, for the notification centre. */
  pushes: Record<string, unknown>[];
  /** Pushes and links on their way to the phones. */
  deliveries: Deliveries;
  messages: Messages;
  codes: OneTimeCodes;
  confirmations: Confirmations;
  wallets: Wallets;
  orders: Orders;
  /** For how much each device was last offered a delivery. Its order must keep to that. */
  quotes: Map<Device, Quote>;
}

/** A handler of a signed request reads who sent it: `c.var.session.device`, `c.var.session.member`. */
export interface SignedRequest {
  Variables: { session: Session };
}

/** A feature answers for its own paths. `createSandbox.ts` finds it by its file's name. */
export type Feature = (state: SandboxState) => Hono<SignedRequest>;
