/*
 * Feeds messages to `followGame` and looks at where they lead, with navigation replaced by mocks.
 * The first table holds messages that open something over the home tab and leave the closing of
 * the game alone; the second holds those that open nothing, with the number of closings and logged
 * events.
 */
import { expect, test, vi } from "vitest";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { JsonReader } from "~/core/JsonReader";
import { readGame } from "~/model/game/Game";
import { navigator } from "~/ui/navigator/Navigator";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { showTab } from "../navigation/simpleTargets";
import { followGame } from "./followGame";

vi.mock("../navigation/ProcessNavigation", () => ({ ProcessNavigation: { onHandleAction: vi.fn() } }));
vi.mock("../navigation/simpleTargets", () => ({ showTab: vi.fn() }));
const push = vi.spyOn(navigator, "push").mockResolvedValue(undefined);
const log = vi.spyOn(appAnalytics, "logNewEventGame");

const game = readGame(new JsonReader({ id: 7 }));
const slider = (extraValue: string) => ({ extraValue });

// A string is the path that is pushed, an array the arguments of `onHandleAction`. In the second
// row "12&event_id=3" stands behind "data=" and is cut at the "&", which leaves "12".
test.each([
  ["action=voucher_detail&data=123", ["linktovoucher", "123", slider("1")]],
  ["action=voucher_detail&data=12&event_id=3", ["linktovoucher", "12", slider("1")]],
  ["action=flashsale&data=55&extra_value=7", ["linktoflashsaledetail", "55", slider("7")]],
  ["action=flashsale&data=55", ["linktoflashsaledetail", "55", slider("0")]],
  ["action=finish_score&data=80", "/cart"],
  ["action=voucher&data=2", "/my-voucher"],
])("%j leads on over the home tab", (message, target) => {
  const close = vi.fn();
  followGame(message, game, close);
  // This holds only if the calls are forgotten between the rows, as does the look at the first
  // call below.
  expect(showTab).toHaveBeenCalledExactlyOnceWith(0);
  const actions = vi.mocked(ProcessNavigation.onHandleAction).mock.calls;
  expect(typeof target === "string" ? push.mock.calls[0] : actions[0]).toEqual(
    typeof target === "string" ? [target] : target,
  );
  expect(close).not.toHaveBeenCalled();
});

// "toString" is found on every plain object, so the lookup must ask for own keys. In the last row
// `event_id` opens the message and therefore doesn't count, so nothing is logged.
test.each([
  ["action=finish_score&data=0", 1, 0],
  ["action=share", 0, 0],
  ["action=toString&data=1", 0, 0],
  ["hello", 0, 0],
  ["action=logging&event_id=001.002&event_name=spin", 0, 1],
  ["action=logging&event_name=spin", 0, 0],
  ["event_id=1&action=logging&event_name=spin", 0, 0],
])("%j leads nowhere: it closes %i games and logs %i events", (message, closed, logged) => {
  const close = vi.fn();
  followGame(message, game, close);
  expect([close.mock.calls.length, log.mock.calls.length]).toEqual([closed, logged]);
  expect(showTab).not.toHaveBeenCalled();
});
