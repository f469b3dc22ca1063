import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { type Game, readGame } from "~/model/game/Game";

export const GameZoneRepository = {
  getGameList(): Promise<Game[] | undefined> {
    return mainApi.post(
      "/activity/get-activity",
      GlobalConfig.storeMap,
      answer => answer.list("message", readGame),
      { as: "form", query: { showcase: 1 }, timeout: 10_000 },
    );
  },

  /** How many gifts are left to win. A refusal means none; without an answer nothing is known. */
  checkGiftAvailable(): Promise<number | undefined> {
    return mainApi.post(
      "game/gamewheel/check2023",
      {},
      answer => (answer.value("status") === "success" ? answer.object("message").number("gift", 0) : 0),
      { timeout: 10_000, anyStatus: true },
    );
  },
};
