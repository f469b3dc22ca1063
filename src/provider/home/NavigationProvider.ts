import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { CircleNavItem } from "~/model/home/CircleNavItem";
import { HomeRepository } from "~/repository/home/HomeRepository";
import { getName, ViewIndex } from "./ViewIndex";

/** Which tab the home shell shows, and the round shortcuts of the home tab. */
export class NavigationProvider {
  tabIndex = ViewIndex.Home;
  /** Asks the tab that is shown to go back to its top. */
  scrollToTop = false;
  /** None until they have loaded. */
  circleNavItems?: CircleNavItem[];
  /** The half of the shortcuts' strip that is in sight: 0 or 1. */
  circleHomeIndexBtn = 0;

  constructor() {
    makeAutoObservable(this, { circleNavItems: observableRef });
    void this.fetchCircleNavigation();
  }

  /** Selects a tab, from wherever in the app. */
  switchTo(index: number): void {
    this.tabIndex = index;
    appAnalytics.logViewHomePageTap(getName(index));
  }

  scrollTopHomePage(scrollToTop: boolean): void {
    this.scrollToTop = scrollToTop;
  }

  updateCircleHomeIndexBtn(page: number): void {
    this.circleHomeIndexBtn = page;
  }

  /** Loads the shortcuts; a failure leaves those that are there. */
  async fetchCircleNavigation(): Promise<void> {
    const items = await HomeRepository.fetchCircleNavigation();
    if (items) runInAction(() => (this.circleNavItems = items));
  }
}
