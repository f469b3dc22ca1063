/*
 * Leads to the intro of a game in a fixed order: sign-in, gifts, game, view. Each step can end the
 * way, so the list of games isn't asked for when there is nothing to win, and a game that is
 * handed over spares the search by id.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text, withTexts } from "~/locale/AppTranslations";
import type { Game } from "~/model/game/Game";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp } from "../navigation/lookUp";

/** Opens a game, given itself or by its id, as long as there are gifts to win. */
export async function linkToGame(gameId: string, { game }: { game?: Game } = {}): Promise<void> {
  if (!GlobalConfig.isLogin) {
    // After the sign-in it all starts over with the same id and game, so the gifts are checked for
    // the member who signed in.
    return appRequestLogin(text("game_required_login"), () => linkToGame(gameId, { game }));
  }
  const gifts = await lookUp(GameZoneRepository.checkGiftAvailable);
  // `undefined` means that the check failed, which mustn't be shown as being out of gifts.
  if (gifts === undefined) return;
  if (gifts <= 0) return showOutOfGifts();
  const found = game ?? (await findGame(gameId));
  if (!found) return;
  const { GameIntroView } = await withTexts(import("./GameIntroView"));
  void navigator.pushView(<GameIntroView game={found} />);
}

function showOutOfGifts(): void {
  const image = GlobalConfig.appInfo?.gameCallBack?.outOfGift;
  void customGeneralDialog({ picture: { image, alt: text("game_out_of_gifts") } });
}

/** An id that isn't written as a number is nobody's. */
async function findGame(id: string): Promise<Game | undefined> {
  // "7" and "-3" pass, "007" and "7.0" don't, and end here before the games are asked for.
  if (!/^-?(0|[1-9]\d*)$/.test(id)) return undefined;
  const games = await lookUp(() => read(GameZoneProvider).games.get(), "Load game fail!");
  // An empty list goes on, and ends with "Game not found!".
  if (!games) return undefined;
  const game = games.find(game => `${game.id}` === id);
  if (!game) AppSnackBar.showFlushbar(text("Game not found!"));
  return game;
}
