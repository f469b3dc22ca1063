import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { brandingDomain } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { ConnectivityService } from "~/provider/utility/ConnectivityService";
import { AppBar } from "~/ui/AppBar";
import { DisconnectView } from "~/ui/DisconnectView";
import { WebPage } from "../common/WebPage";

/** The rules of the games, on the chain's web site. */
export const GameRule = observer(function GameRule() {
  const page =
    GlobalConfig.languageCode === "en" ? "en/game-privacy-policy.html" : "chinh-sach-bao-mat-game.html";
  const title = text("game_zone_rule_link");
  return (
    <>
      <AppBar title={title} />
      {read(ConnectivityService).isOffline ? (
        <DisconnectView />
      ) : (
        <WebPage url={`${brandingDomain()}/${page}?src=mobileapp`} title={title} />
      )}
    </>
  );
});
