import { ApiResponse } from "~/core/ApiResponse";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";

/** The games of the current store. */
export class GameZoneProvider {
  readonly games = new ApiResponse(GameZoneRepository.getGameList, ["store", "language", "member"]);
}
