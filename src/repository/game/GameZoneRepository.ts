import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { Game } from "~/model/game/Game";

export const GameZoneRepository = {
  getGameList(): Promise<Game[] | undefined> {
    const form = new URLSearchParams(GlobalConfig.storeMap);
    return mainApi.post(
      "/activity/get-activity?showcase=1",
      undefined,
      answer => answer.list("message", json => new Game(json)),
      { body: form },
    );
  },
};
