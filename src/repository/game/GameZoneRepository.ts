import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { type Game, readGame } from "~/model/game/Game";

const ofMember = { as: "json", timeout: 10_000, ofMember: true } as const;

export const GameZoneRepository = {
  getGameList(): Promise<Game[] | undefined> {
    return mainApi.post(
      "/activity/get-activity",
      GlobalConfig.storeMap,
      answer => answer.list("message", readGame),
      { as: "form", query: { showcase: 1 }, timeout: 10_000 },
    );
  },

  /** The link by which the member has invited friends before; empty where there is none. */
  async getShareLink(): Promise<string> {
    const body = { phone: GlobalConfig.userInfoLoyalty?.phone ?? null };
    const read = (answer: JsonReader) => answer.object("message").text("share_link", "");
    return (await mainApi.post("/game/gameinvite/get-share", body, read, ofMember)) ?? "";
  },

  /** How many gifts are left to win. A refusal means none; without an answer nothing is known. */
  checkGiftAvailable(): Promise<number | undefined> {
    return mainApi.post(
      "game/gamewheel/check2023",
      {},
      answer => (answer.value("status") === "success" ? answer.object("message").number("gift", 0) : 0),
      { ...ofMember, anyStatus: true },
    );
  },
};
