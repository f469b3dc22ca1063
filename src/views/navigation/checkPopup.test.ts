/*
 * Checks when a promotion pops up on the home page and how often. The server's list, the clock and
 * the dialog are replaced, and the calls that log a promotion tell which ones were shown. Each
 * test sets the list in `popups`, calls `startPopups` and lets five seconds pass. The state of the
 * run and the stack of pages are reset before each test.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

// Draws no dialog: the step that precedes its opening runs at once, and its result is the answer.
vi.mock("~/ui/dialog/ask", () => ({ ask: (question: Question<string>) => question.beforeOpen?.() }));

import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { AccountFullInfo } from "~/model/account/AccountFullInfo";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { UserStatus } from "~/model/start/UserStatus";
import { stored } from "~/platform/__mocks__/preferences";
import type { Question } from "~/ui/dialog/ask";
import { navigator } from "~/ui/navigator/Navigator";
import { routes } from "../routes";
import { startPopups } from "./checkPopup";
import { promotions } from "./promotions";

vi.useFakeTimers();
navigator.install(routes);

/**
 * Undefined makes the server answer with status 500, a list with 200.
 */
let popups: object[] | undefined;
const ask = vi.fn(async () =>
  Response.json({ status: "success", message: { popup_list: popups } }, { status: popups ? 200 : 500 }),
);
vi.stubGlobal("fetch", ask);
const show = vi.spyOn(appAnalytics, "logPopupSpam");

/** A new run of the app, on the same phone. */
beforeEach(() => {
  // Changes the object that the code under test also holds, rather than replacing it.
  Object.assign(promotions(), { isOver: false, isAfterReleaseNote: false, parked: undefined });
  runInAction(() => {
    GlobalConfig.userStatus = { apiclientid: 1, token: "t", sign: "s" } as UserStatus;
    GlobalConfig.userInfoLoyalty = undefined;
    // Emptied before the push below, so home is the only page on the stack.
    navigator.entries = [];
  });
  void navigator.push("/home");
});

/**
 * The asynchronous variant also lets promises settle between timers, which the answer of the
 * server needs.
 */
const aWhile = () => vi.advanceTimersByTimeAsync(5000);
async function shown() {
  await aWhile();
  // The second argument of the log call is the promotion's id.
  return show.mock.calls.map(([, id]) => id);
}

test("each promotion pops up as often as it may, one in each run", async () => {
  popups = [
    { id: 1, repeat: 0 },
    { id: 2, repeat: "2" },
    { id: 3, repeat: 1 },
  ];
  const runs = [];
  for (let run = 1; run <= 4; run++) {
    // Stands for a new start of the app; what the phone has counted stays.
    promotions().isOver = false;
    show.mockClear();
    // One pops up in each visit.
    void navigator.push("/sign_in");
    navigator.pop();
    // Two starts in a row must still show just one promotion.
    void startPopups();
    void startPopups();
    runs.push(await shown());
  }
  // Promotion 1 may never show. Promotion 2 has its limit as text and takes runs 1 and 2,
  // promotion 3 takes run 3, and nothing is left for run 4.
  expect(runs).toEqual([[2], [2], [3], []]);
});

test("a promotion that can't be read spoils the list, and counts for none", async () => {
  // The second entry has no `repeat`, and that keeps the first from being shown too.
  popups = [{ id: 4, repeat: 1 }, { id: 5 }];
  void startPopups();
  expect(await shown()).toEqual([]);
  expect(stored.has("zuvemo_popup_spam4")).toBe(false);
});

test("who is on another page sees it only back home", async () => {
  popups = [{ id: 6, repeat: 1 }];
  void navigator.push("/sign_in");
  void startPopups();
  expect(await shown()).toEqual([]);
  // Away from home the list isn't even requested.
  expect(ask).not.toHaveBeenCalled();

  // The shopper comes home and leaves again, before the answer is there.
  ask.mockImplementationOnce(() => {
    void navigator.push("/sign_in");
    // The replacement is used up by this request, so the inner call reaches the ordinary answer.
    return ask();
  });
  navigator.pop();
  expect(await shown()).toEqual([]);
  // Back home a second time, the promotion shows: the interrupted visit hasn't used up its single
  // showing.
  navigator.pop();
  expect(await shown()).toEqual([6]);
});

test("after a link that started the app, none is asked for", async () => {
  // The same mark that `onHandleActionInit` sets for a link.
  promotions().isOver = true;
  void startPopups();
  await aWhile();
  expect(ask).not.toHaveBeenCalled();
});

test("one that gave way to the release note pops up when the shell starts again", async () => {
  popups = [{ id: 7, repeat: 1 }];
  promotions().isAfterReleaseNote = true;
  void startPopups();
  expect(await shown()).toEqual([]);
  // The test doesn't clear the mark of the release note itself; the first start has to have used
  // it up.
  void startPopups();
  expect(await shown()).toEqual([7]);
});

// The first case has a card number but no phone, and still counts as a guest. A physical card
// holds the promotion back only when the member's information is complete.
test.each<[string, Partial<UserInfoLoyalty>, Partial<AccountFullInfo> | undefined, boolean]>([
  ["a guest", { cardNumber: "88" }, undefined, true],
  ["a member without a card", { phone: "0912345678" }, undefined, true],
  ["a member with a card", { phone: "0912345678", cardNumber: "88" }, undefined, false],
  ["a complete card holder", { phone: "0912345678", physicalCardId: "88" }, { isFullInfo: true }, false],
  ["an incomplete card holder", { phone: "0912345678", physicalCardId: "88" }, { isFullInfo: false }, true],
])("the promotion of the points card and %s", async (_, member, information, isShown) => {
  // The value "lumo" makes this the promotion of the card. The limit of 9 is above the number of
  // cases, so it can't be what hides it.
  popups = [{ id: 8, repeat: 9, value: "lumo" }];
  runInAction(() => (GlobalConfig.userInfoLoyalty = member as UserInfoLoyalty));
  void events.memberInformationLoaded.announce(information as AccountFullInfo);
  expect(await shown()).toEqual(isShown ? [8] : []);
});
