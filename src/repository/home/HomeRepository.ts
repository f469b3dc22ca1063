import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type CircleNavItem, readCircleNavItem } from "~/model/home/CircleNavItem";
import { type HomeBanner, readHomeBanner } from "~/model/home/HomeBanner";

export const HomeRepository = {
  /** The round shortcuts for the current store. Where there are none, the back end sends an empty text. */
  fetchCircleNavigation(): Promise<CircleNavItem[] | undefined> {
    return mainApi.post(
      "home-button/get-list",
      () => {
        const { siteCode, storeID } = currentStore.getCurrentStore();
        return { sitecode: siteCode, storeID };
      },
      answer => (answer.value("message") === "" ? [] : answer.list("message", readCircleNavItem)),
    );
  },

  /** The same holds for banners. */
  getBanner(): Promise<HomeBanner[] | undefined> {
    return mainApi.post(
      "/catalog/get-banner-by-store",
      GlobalConfig.storeMap,
      answer =>
        answer.value("message") === "" ? [] : answer.object("message").list("banner", readHomeBanner),
      { as: "form" },
    );
  },
};
