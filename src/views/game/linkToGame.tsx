import type { Game } from "~/model/game/Game";
import { openMissingPage } from "../MissingPage";

/** Opens a game, given itself or by its id. */
export async function linkToGame(_gameId: string, _options?: { game?: Game }) {
  openMissingPage("/game");
}
