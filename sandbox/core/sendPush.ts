import type { Deliveries } from "./Deliveries";

interface Push {
  title: string;
  body: string;
  /** What the app reads. */
  data: Record<string, unknown>;
}

/** Sends a push of the chain's own to every phone on which the app runs. */
export function sendPush(deliveries: Deliveries, { title, body, data }: Push): void {
  const tap = { report: "push/click", value: { data } };
  deliveries.send({ state: "open", tap, notice: { title, body } });
}
