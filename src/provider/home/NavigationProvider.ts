import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { HomeRepository } from "~/repository/home/HomeRepository";
import { getName, ViewIndex } from "./ViewIndex";

/** Which tab the home shell shows, and the round shortcuts of the home tab. */
export class NavigationProvider {
  tabIndex = ViewIndex.Home;
  /** Asks the tab that is shown to go back to its top. */
  scrollToTop = false;
  /** Each store has its own. */
  readonly circleNavItems = new ApiResponse(HomeRepository.fetchCircleNavigation, ["store"], {
    keptAs: "shortcuts",
  });

  /** Whether the shopper has put away the button that floats over the home tab. */
  isFloatingButtonClosed = false;

  constructor() {
    makeAutoObservable(this);
  }

  /** Selects a tab, from wherever in the app. */
  switchTo(index: number): void {
    this.tabIndex = index;
    appAnalytics.logViewHomePageTap(getName(index));
  }

  closeFloatingButton(): void {
    this.isFloatingButtonClosed = true;
  }

  scrollTopHomePage(scrollToTop: boolean): void {
    this.scrollToTop = scrollToTop;
  }
}
