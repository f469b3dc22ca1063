/*
 * Lists the games that haven't ended, each as a banner that leads into its game. They come from
 * GameZoneProvider, and until it has them the list counts as empty and nothing is drawn.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { Game } from "~/model/game/Game";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { useLoaded } from "~/ui/Loaded";
import { carryOut } from "../navigation/ProcessNavigation";
import styles from "./FeaturedGames.module.css";
import { linkToGame } from "./linkToGame";

/** The games that can still be played. Without any there is no such part. */
export const FeaturedGames = observer(function FeaturedGames() {
  const games = useLoaded(read(GameZoneProvider).games) ?? [];
  // endDate is in seconds and the clock in milliseconds: 1,700,000,000 becomes 1,700,000,000,000.
  // A game that ends in this very millisecond is already out.
  const running = games.filter(({ endDate }) => endDate * 1000 > Date.now());
  if (running.length === 0) return null;
  // The banner comes from the app's configuration and is the same for each game, so the title in
  // alt is what tells them apart.
  return (
    <ul className={styles.games}>
      {running.map(game => (
        <li key={game.id}>
          <button
            type="button"
            className={styles.game}
            disabled={game.playedWithCard}
            onClick={() => play(game)}
          >
            <CustomNetworkImage
              image={GlobalConfig.appInfo?.inviteConfig?.blockBanner}
              alt={game.title}
              fit="cover"
            />
          </button>
        </li>
      ))}
    </ul>
  );
});

function play(game: Game): void {
  appAnalytics.logNewEventGame("click play now", `${game.trackingId}.011`, game.id, "game_block");
  void carryOut(() => linkToGame("0", { game }));
}
