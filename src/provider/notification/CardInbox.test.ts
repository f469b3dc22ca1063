/*
 * Opens two inboxes, closes them one after the other, and counts the fetches that an announced
 * sync sets off.
 */
import { expect, test, vi } from "vitest";
import { engagementCards } from "~/platform/engagementCards";
import { announce } from "~/platform/service";
import { CardInbox } from "./CardInbox";

vi.unmock("~/platform/service");

test("an inbox fetches new cards while it is open, also after another one, and none once it is closed", () => {
  const getInfo = vi.spyOn(engagementCards, "getInfo").mockResolvedValue(undefined);
  const fetchesOfSync = () => {
    // Opening an inbox fetches too, so those calls are dropped before counting.
    getInfo.mockClear();
    announce("engagement/cardSync", { hasUpdates: true });
    return getInfo.mock.calls.length;
  };
  const closeFirst = new CardInbox().open();
  const closeSecond = new CardInbox().open();
  closeSecond();
  // Closing the second may take away only its own listener, which leaves the first one's single
  // fetch.
  expect(fetchesOfSync()).toBe(1);
  closeFirst();
  expect(fetchesOfSync()).toBe(0);
});
