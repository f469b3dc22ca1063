import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { Game } from "~/model/game/Game";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { PictureDialog } from "~/ui/dialog/PictureDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { openMissingPage } from "../MissingPage";

/** Opens a game, given itself or by its id, as long as there are gifts to win. */
export async function linkToGame(gameId: string, { game }: { game?: Game } = {}): Promise<void> {
  if (!GlobalConfig.isLogin) return appRequestLogin(text("game_required_login"));
  if (!(await hasGift())) return showOutOfGifts();
  if (game ?? (await findGame(gameId))) openMissingPage("acc_setting_get_game");
}

async function hasGift(): Promise<boolean> {
  const gifts = await behindLoading(GameZoneRepository.checkGiftAvailable);
  if (gifts === undefined) AppSnackBar.showFlushbar(text("some_thing_wrong"));
  return gifts !== undefined && gifts > 0;
}

function showOutOfGifts(): void {
  const label = text("game_out_of_gifts");
  const picture = GlobalConfig.appInfo?.gameCallBack?.outOfGift;
  void navigator.open(<PictureDialog image={picture} alt={label} height={150} />, { label });
}

/** An id that isn't written as a number is nobody's. */
async function findGame(id: string): Promise<Game | undefined> {
  if (!/^-?(0|[1-9]\d*)$/.test(id)) return undefined;
  const games = await behindLoading(() => read(GameZoneProvider).games.get());
  if (!games) return void AppSnackBar.showFlushbar(text("Load game fail!"));
  const game = games.find(game => `${game.id}` === id);
  if (!game) AppSnackBar.showFlushbar(text("Game not found!"));
  return game;
}
