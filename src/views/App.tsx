/*
 * Draws the navigator's pages with the messages after them, and hands the theme's colours down as
 * CSS variables. Two MobX effects, set up once, carry the current page and language to what lies
 * outside of React: analytics and the document.
 */
import { autorun, reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type CSSProperties, useEffect } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { analytics } from "~/platform/analytics";
import { ThemeManager } from "~/theme/ThemeManager";
import { Messages } from "~/ui/message/Messages";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";

/** The root of all that is drawn, in the theme and language of the moment. */
export const App = observer(function App() {
  const theme = read(ThemeManager).currentThemeData;
  // Comparing the page itself and not its name also logs a move between two pages of the same
  // name. The returned disposer ends the reaction on unmount.
  useEffect(
    () =>
      reaction(
        () => navigator.page?.name && navigator.page,
        page => page?.name && page.name !== "/" && analytics.logScreenView(page.name),
      ),
    [],
  );
  useEffect(
    () =>
      autorun(() => {
        // While there is no language code, the document keeps the lang it has.
        if (GlobalConfig.languageCode) document.documentElement.lang = GlobalConfig.languageCode;
        document.title = navigator.page?.title || "My Zu!";
      }),
    [],
  );

  const colours = {
    "--primary": theme.primary,
    "--light-primary": theme.lightPrimary,
    "--secondary-header": theme.secondaryHeader,
    "--secondary": theme.secondary,
    "--indicator": theme.indicator,
    "--floating-button": theme.floatingButton,
    "--icon": theme.icon,
  } as CSSProperties;
  return (
    <div style={{ ...colours, height: "100%" }}>
      <NavigatorView />
      <Messages />
    </div>
  );
});
