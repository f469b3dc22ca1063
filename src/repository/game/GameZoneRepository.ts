import { GlobalConfig } from "~/core/GlobalConfig";
import { JSON_TYPE, mainApi } from "~/core/mainApi";
import { Game } from "~/model/game/Game";

export const GameZoneRepository = {
  getGameList(): Promise<Game[] | undefined> {
    const form = new URLSearchParams(GlobalConfig.storeMap);
    return mainApi.post(
      "/activity/get-activity?showcase=1",
      undefined,
      answer => answer.list("message", json => new Game(json)),
      { body: form, timeout: 10_000 },
    );
  },

  /** How many gifts are left to win. A refusal means none; without an answer nothing is known. */
  checkGiftAvailable(): Promise<number | undefined> {
    return mainApi.post(
      "game/gamewheel/check2023",
      {},
      answer => (answer.value("status") === "success" ? answer.object("message").number("gift", 0) : 0),
      { headers: JSON_TYPE, timeout: 10_000, anyStatus: true },
    );
  },
};
