import { openMissingPage } from "../MissingPage";

/** Opens a stall, at one of its schemes when that is named. */
export async function linkToStallDetail(_stallId: string, _options?: { schemeActiveId?: string }) {
  openMissingPage("/stall_detail_view");
}
