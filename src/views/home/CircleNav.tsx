/*
 * Draws the shortcuts that the navigation provider loads, and sends a tap first to analytics and
 * then to the navigation. While they load, a placeholder keeps their place.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import type { CircleNavItem } from "~/model/home/CircleNavItem";
import { nameOf } from "~/model/start/appInfoParts";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { useLoaded } from "~/ui/Loaded";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { ShortcutStrip, ShortcutStripPlace } from "./ShortcutStrip";

/** The strip of shortcuts of the home tab. */
export const CircleNav = observer(function CircleNav() {
  const { circleNavItems } = read(NavigationProvider);
  const items = useLoaded(circleNavItems);
  // A failure and an empty list both leave no strip. This comes before the check for missing
  // items, or a failure would show the placeholder for good.
  if (circleNavItems.status === "error" || items?.length === 0) return null;
  if (!items) return <ShortcutStripPlace />;
  return (
    <ShortcutStrip
      shortcuts={items.map(item => ({
        id: item.id,
        image: item.image,
        name: nameOf(item),
        open: () => open(item),
      }))}
    />
  );
});

function open(item: CircleNavItem): void {
  appAnalytics.logCircleNav(item.trackingId);
  appAnalytics.logNewEventSystem("014", "click_home_tab_cirle", "home", {
    id: item.id,
    name: item.nameEn,
    tracking_id: item.trackingId,
  });
  // An item that lacks a target or a value is logged all the same, but leads nowhere.
  if (item.linkto && item.value) {
    void ProcessNavigation.onHandleAction(item.linkto, item.value, { extraValue: item.extraValue });
  }
}
