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

  /** How many gifts are left to win; nothing where that can't be known. */
  checkGiftAvailable(): Promise<number | undefined> {
    return GameZoneRepository.checkGiftAvailable();
  }
}
