import { whenIdle } from "~/platform/idle";
import { mainApi } from "../mainApi";

/** Copies an event to the back end. False when it didn't take it; nobody is told. */
export async function addTracking(record: Record<string, unknown>): Promise<boolean> {
  // What the shopper has just tapped comes first.
  await whenIdle();
  return (await mainApi.post("/tracking/add", record, () => true, { as: "json" })) ?? false;
}
