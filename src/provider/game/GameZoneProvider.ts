import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { Game } from "~/model/game/Game";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";

/** The games of the current store. */
export class GameZoneProvider {
  readonly games = new ApiResponse<Game[]>();

  constructor() {
    makeAutoObservable(this);
  }

  async loadAllTheGame(): Promise<void> {
    await this.games.load(GameZoneRepository.getGameList);
  }
}
