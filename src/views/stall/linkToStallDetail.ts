import { read } from "~/core/read";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { StallProvider } from "~/provider/stall/StallProvider";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUpId } from "../navigation/lookUp";
import { readExtraId } from "../navigation/readExtraId";
import { showTabInstead } from "../navigation/simpleTargets";

/** Opens a stall, at one of its schemes when that is named. One that isn't there leads to the tab of all stalls. */
export async function linkToStallDetail(stallId: string, options: { schemeActiveId?: string } = {}) {
  const schemeActiveId = readExtraId(options.schemeActiveId);
  const stall = await lookUpId(stallId, id => read(StallProvider).fetchStallDetail(id));
  if (stall) void navigator.push("/stall_detail_view", { stall, schemeActiveId });
  else if (stall === null) showTabInstead(ViewIndex.Stall);
}
