/*
 * Feeds made-up push messages to the click handler that followPushes registers, and compares what
 * the handler calls. One mock stands for both the tracking and the router, so its list of calls
 * also shows in which order they were told. The handler is fetched once from the mocked platform
 * and shared by all tests, which therefore clear the mock before they tap.
 */
import { expect, test, vi } from "vitest";

/**
 * The mock factories below are hoisted above the imports, so the function they share has to be
 * hoisted too. A plain constant wouldn't be set yet when they run.
 */
const { opened } = vi.hoisted(() => {
  /** Told of each action, and of each record for the back end. */
  return { opened: vi.fn() };
});
vi.mock("~/core/analytics/addTracking", () => ({ addTracking: opened }));
vi.mock("./ProcessNavigation", () => ({ ProcessNavigation: { onHandleAction: opened } }));

import { hear } from "~/platform/__mocks__/service";
import type { PushMessage } from "~/platform/push";
import { followPushes } from "./pushClicks";

followPushes();
/**
 * Works only after followPushes has run: the handler is the third argument of the call that has
 * "click" as its second.
 */
const click: (message: PushMessage) => Promise<void> = hear.mock.calls.find(([, it]) => it === "click")?.[2];

const campaign = { type: "linktogame", value: "7", noti_from: "tet" };
const record = {
  phone: null,
  tracking_type: 1,
  tracking_name: "open_noti",
  event_type: "open_noti",
  event_name: "open_noti",
  event_action: "open_noti",
  metadata: JSON.stringify(campaign),
  event_value: "tet",
};

// Each row is a message and then the argument lists of the calls it must cause, in order. The
// campaign is reported before it is opened, and an empty message causes no call.
test.each<[PushMessage, ...unknown[][]]>([
  [
    { data: { type: "linktovoucher", value: "3", extraValue: "1" } },
    ["linktovoucher", "3", { extraValue: "1" }],
  ],
  [{ data: { type: "linktonotiview" } }, ["linktonotiview", "", { extraValue: "0" }]],
  [{ data: { linktonotiview: "all" } }, ["linktonotiview", "all", { extraValue: "0" }]],
  [{ data: campaign }, [record], ["linktogame", "7", { extraValue: "0" }]],
  [{ data: { type: "linktogame", value: 7, extraValue: 1 } }, ["linktogame", "7", { extraValue: "1" }]],
  [{ data: { linktogame: 7 } }, ["linktogame", "7", { extraValue: "0" }]],
  [{ data: {}, launchUrl: "https://zu.test/A" }, ["linktowebbrowser", "https://zu.test/A"]],
  [{}],
])("a tap on %j", async (message, ...expected) => {
  opened.mockClear();
  await click(message);
  expect(opened.mock.calls).toEqual(expected);
});

test("a message with anything but texts and numbers opens nothing", async () => {
  opened.mockClear();
  // The origin is set, yet nothing is reported either, because all fields are read before the
  // first call.
  await expect(click({ data: { type: "linktogame", value: [7], noti_from: "tet" } })).rejects.toThrow(
    "value",
  );
  expect(opened).not.toHaveBeenCalled();
});
