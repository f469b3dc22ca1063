import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { use, useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { ConnectivityService } from "~/core/ConnectivityService";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { addQuery } from "~/core/http";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { hex2Color } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { Game } from "~/model/game/Game";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { AppsflyerProvider } from "~/provider/utility/AppsflyerProvider";
import { AppBar } from "~/ui/AppBar";
import { ask } from "~/ui/dialog/ask";
import { EntryContext, useClose, useLeave } from "~/ui/navigator/entryContext";
import { PageTitle } from "~/ui/PageTitle";
import { WebPage } from "../common/WebPage";
import { followGame } from "./followGame";
import styles from "./GameWebView.module.css";

/** A game of the web, which says itself when it is over and where the member goes then. */
export const GameWebView = observer(function GameWebView({ game }: { game: Game }) {
  const entry = use(EntryContext);
  const close = useClose();
  const { isOffline } = read(ConnectivityService);
  const [address] = useState(() => addressOf(game));
  useEffect(() => appAnalytics.logGame("playing", game), [game]);
  // The member may have won a voucher or points.
  useEffect(() => () => void read(GetPointProvider).pointResponse.load(), []);
  const [hasLoaded, setLoaded] = useState(false);
  const isPlaying = hasLoaded && !isOffline;
  const [hasSpoken, setSpoken] = useState(false);
  const leave = async () => {
    const isLeft = !isPlaying || (await wantsToLeave());
    if (isLeft) close();
    return isLeft;
  };
  useLeave(leave);
  const follow = (message: unknown, origin: string) => {
    // The game is still there for a moment after the member has left it, and its frame for whatever it leads to.
    if (!entry?.isOpen || origin !== URL.parse(address)?.origin) return;
    setSpoken(true);
    if (typeof message === "string") followGame(message, game, close);
  };
  return (
    <>
      {isPlaying ? <PageTitle>{game.title}</PageTitle> : <AppBar title={game.title} />}
      <div className={styles.game} style={isPlaying ? { background: hex2Color(game.themeColor) } : {}}>
        <WebPage url={address} title={game.title} onMessage={follow} onLoad={() => setLoaded(true)} />
        {/* A game that runs ends by itself. The page that a server has in its place says nothing, and leads nowhere. */}
        {isPlaying && !hasSpoken && (
          <button type="button" className={styles.leave} aria-label={text("close")} onClick={leave}>
            <X size={20} />
          </button>
        )}
      </div>
    </>
  );
});

/** A game ends by itself, but one that hasn't come up can't. */
async function wantsToLeave(): Promise<boolean> {
  const answers = { stay: text("lx_exit_no"), leave: text("lx_exit_yes") };
  return (await ask({ title: text("lx_exit_title"), answers })) === "leave";
}

/** The game asks the back end in the member's name. */
function addressOf({ address }: Game): string {
  const { userStatus, userInfoLoyalty } = GlobalConfig;
  const values = {
    token: userStatus?.token,
    apiclientid: userStatus?.apiclientid,
    sign: userStatus?.sign,
    domain: settings.endpoint,
    phone: userInfoLoyalty?.phone,
    site_code: currentStore.findCurrentStore()?.siteCode,
    platform: "android",
    appsflyer_uid: read(AppsflyerProvider).appsFlyerUID,
  };
  const named = Object.entries(values).map(([name, value]) => [name, value ?? "null"]);
  return addQuery(address, Object.fromEntries(named));
}
