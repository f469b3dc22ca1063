import type { StallItem } from "~/model/stall/StallItem";
import { navigator } from "~/ui/navigator/Navigator";

/** Opens the page of a stall. One without schemes has nothing to show there. */
export function openStall(stall: StallItem, schemeActiveId = 0): void {
  if (stall.schemes.length > 0) void navigator.push("/stall_detail_view", { stall, schemeActiveId });
}
