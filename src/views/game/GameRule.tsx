/*
 * Shows one of two pages of the branding domain inside the app, with the same title on the bar and
 * on the frame.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { brandingDomain } from "~/core/webSite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { WebPage } from "../common/WebPage";

/** The rules of the games, on the chain's web site. */
export const GameRule = observer(function GameRule() {
  // Any code other than "en", an unset one too, gets the Vietnamese page.
  const page =
    GlobalConfig.languageCode === "en" ? "en/game-privacy-policy.html" : "chinh-sach-bao-mat-game.html";
  const title = text("game_zone_rule_link");
  return (
    <>
      <AppBar title={title} />
      <WebPage url={`${brandingDomain()}/${page}?src=mobileapp`} title={title} />
    </>
  );
});
