/*
 * Presents a game and lets the shopper into it when two conditions hold: being signed in and
 * having an app that is new enough. They are checked when the page opens and again at the press of
 * the button, since the shopper may have turned down what was asked for. Only then is the invite
 * link prepared and the game opened.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { isOutdated } from "~/core/isOutdated";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { hex2Color } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { formatDate, timeLeft } from "~/locale/formatTime";
import type { Game } from "~/model/game/Game";
import { openOutside } from "~/platform/app";
import { AppsflyerProvider } from "~/provider/utility/AppsflyerProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { openSignIn } from "~/ui/openSignIn";
import { PageFoot } from "~/ui/PageFoot";
import { Section } from "~/ui/Section";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./GameIntroView.module.css";

/** A game of the web. */
const WEB = 2;

/** What a game is about and what there is to win, and the way into it. */
export const GameIntroView = observer(function GameIntroView({ game }: { game: Game }) {
  const { title, banner, endDate, reward, description, themeColor } = game;
  // endDate is in seconds, as timeLeft takes it; the clock and Date need milliseconds.
  const left = endDate * 1000 > Date.now() ? timeLeft(endDate) : text("vc_expired");
  useEffect(() => {
    appAnalytics.logGame("start", game);
    // The answer isn't used here. The call is made for what it asks: the sign-in or the update
    // comes up as soon as the page opens.
    canPlay(game);
  }, [game]);
  return (
    <>
      <AppBar title={title} colour={hex2Color(themeColor)} />
      <ScrollView>
        {banner && <CustomNetworkImage image={banner} height="auto" />}
        <Section title={text("game_zone_end_date")}>
          <p className={styles.end}>{`${formatDate(new Date(endDate * 1000))} · ${left}`}</p>
        </Section>
        {reward && <Section title={text("game_zone_reward")}>{reward}</Section>}
        <Section title={text("game_zone_description")}>
          <ServerHtml html={description} />
        </Section>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={() => start(game)}>{text("game_zone_start_button")}</PrimaryButton>
      </PageFoot>
    </>
  );
});

async function start(game: Game): Promise<void> {
  // canPlay stands first, so its questions come up for a game of any type, also for one that isn't
  // opened from here.
  if (!canPlay(game) || game.type !== WEB || game.address.includes(settings.inAppGame)) return;
  // The game lets members invite their friends.
  await behindLoading(() => read(AppsflyerProvider).prepareInviteLink());
  // The session may have ended, which the sign-in says.
  if (GlobalConfig.isGuest) return;
  // The game takes the place of this page, so going back from it doesn't lead here again.
  void navigator.replace("/game-web-view", { game });
}

/** Whether the shopper is signed in, and the app new enough. What is missing is asked for. */
function canPlay({ requireVersion }: Game): boolean {
  // The sign-in goes before the version, so a guest with an old app is asked for one thing at a
  // time.
  if (!GlobalConfig.isLogin) {
    openSignIn();
    return false;
  }
  if (!isOutdated(requireVersion)) return true;
  // Not waited for: the answer is false whatever the shopper chooses, and the game has to be
  // started anew.
  void askForUpdate();
  return false;
}

async function askForUpdate(): Promise<void> {
  const answers = { close: text("close"), update: text("update") };
  const question = {
    title: text("dg_popup_out_version"),
    message: text("dg_popup_out_version_message"),
    answers,
  };
  // Closing the question in any other way than by "update" leaves the shopper on the page.
  if ((await ask(question)) === "update") openOutside(settings.storePage);
}
