import { currentStore } from "~/core/currentStore";
import { mainApi } from "~/core/mainApi";
import { type CircleNavItem, readCircleNavItem } from "~/model/home/CircleNavItem";

export const HomeRepository = {
  /** The round shortcuts for the current store; nothing where there are none. */
  async fetchCircleNavigation(): Promise<CircleNavItem[] | undefined> {
    const items = await mainApi.post(
      "home-button/get-list",
      () => {
        const { siteCode, storeID } = currentStore.getCurrentStore();
        return { sitecode: siteCode, storeID };
      },
      answer => answer.list("message", readCircleNavItem),
    );
    return items?.length ? items : undefined;
  },
};
