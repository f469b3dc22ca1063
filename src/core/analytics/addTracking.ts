import { whenIdle } from "~/platform/idle";
import { ApiResponse } from "../ApiResponse";
import { GlobalConfig } from "../GlobalConfig";
import { http } from "../http";

/** Copies an event to the back end. False when it didn't take it; nobody is told. */
export async function addTracking(record: Record<string, unknown>): Promise<boolean> {
  // What the shopper has just tapped comes first.
  await whenIdle();
  try {
    const headers = { "Content-Type": "application/json" };
    const url = GlobalConfig.getAPIUrl("/tracking/add");
    return ApiResponse.isSuccess((await http.post(url, { headers, body: JSON.stringify(record) })).body);
  } catch {
    return false;
  }
}
