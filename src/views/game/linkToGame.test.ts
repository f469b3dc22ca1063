/*
 * Checks how `linkToGame` ends for each answer of the gift check and of the game list. The sign-in
 * prompt, the snack bar and the opening of a game all report to the one mock `led`, and dialogs
 * are read off the navigator's stack, so a row can list all that the member gets to see.
 */
import { runInAction } from "mobx";
import type { ReactElement } from "react";
import { beforeEach, expect, test, vi } from "vitest";

/**
 * The `vi.mock` factories run before the module's other lines, so what they use has to be hoisted
 * with them.
 */
const { led } = vi.hoisted(() => ({ led: vi.fn() }));
vi.mock("~/ui/dialog/appRequestLogin", () => ({ appRequestLogin: led }));
vi.mock("./GameIntroView", () => ({ GameIntroView: () => null }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar: led } }));

import { GlobalConfig } from "~/core/GlobalConfig";
import type { Game } from "~/model/game/Game";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { UserStatus } from "~/model/start/UserStatus";
import { navigator } from "~/ui/navigator/Navigator";
import { linkToGame } from "./linkToGame";

const gifts = (gift: number) => ({ status: "success", message: { gift } });
const games = { status: "success", message: [{ id: 7, title: "Vòng quay" }] };
const refusal = { status: "error", message: "no_turn" };
const outOfGifts = "game_out_of_gifts";

beforeEach(() => {
  vi.spyOn(navigator, "pushView").mockImplementation(async view => {
    led((view as ReactElement<{ game: Game }>).props.game.title);
    return undefined;
  });
  runInAction(() => {
    GlobalConfig.userStatus = { apiclientid: 1, token: "t", sign: "s" } as UserStatus;
    GlobalConfig.userInfoLoyalty = { phone: "0912345678" } as UserInfoLoyalty;
    // A dialog left from the row before would otherwise be counted again.
    navigator.entries = [];
  });
});

// The strings after the list are what is expected, first the calls of `led`, then the dialogs.
// "007" expects none: it is dropped without a word. A refusal ends like 0 gifts, but a failed
// check has its own message.
test.each<[string, string, check: object | undefined, list: object | undefined, ...string[]]>([
  ["a game of the list", "7", gifts(1), games, "Vòng quay"],
  ["an id that no game has", "8", gifts(1), games, "Game not found!"],
  ["an id that is none", "007", gifts(1), games],
  ["games that can't be loaded", "7", gifts(1), undefined, "Load game fail!"],
  ["no gift left", "7", gifts(0), games, outOfGifts],
  ["a refusal", "7", refusal, games, outOfGifts],
  ["a check that fails", "7", undefined, games, "some_thing_wrong"],
])("%s", async (_, id, check, list, ...expected) => {
  vi.stubGlobal("fetch", async (url: string) => {
    // An `undefined` answer becomes a status 500 with an empty body.
    const answer = url.includes("check2023") ? check : list;
    return new Response(JSON.stringify(answer), { status: answer ? 200 : 500 });
  });
  await linkToGame(id);
  const dialogs = navigator.stack.map(({ options }) => options.label);
  expect([...led.mock.calls.flat(), ...dialogs]).toEqual(expected);
});

test("a guest is asked to sign in", async () => {
  // The status set before each test stays, so the missing member info alone makes a guest.
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  await linkToGame("7");
  expect(led.mock.calls).toEqual([["game_required_login", expect.any(Function)]]);
});
