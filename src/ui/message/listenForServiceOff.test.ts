/*
 * Checks that the service-off event leads to one message until that is closed, and which words it
 * has. AppSnackBar is mocked, so a test closes a message by calling the onClose that was handed
 * over.
 */
import { expect, test, vi } from "vitest";

/**
 * Vitest moves vi.mock above the imports, so what its factory uses must be hoisted, too.
 */
const showFlushbar = vi.hoisted(() => vi.fn());
vi.mock("./AppSnackBar", () => ({ AppSnackBar: { showFlushbar } }));

import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { AppInfo } from "~/model/start/AppInfo";
import { listenForServiceOff } from "./listenForServiceOff";

listenForServiceOff();

test.each([
  ["the back end's note", "vi", { vi: "Bảo trì đến 9 giờ", en: "" }, "Bảo trì đến 9 giờ"],
  ["the app's own where the note lacks the language", "en", { vi: "Bảo trì", en: "" }, "loyalty_off"],
  ["the app's own without a note", "vi", undefined, "loyalty_off"],
])("shows %s, once for requests that fail together", async (_, language, loyaltyOffNote, note) => {
  GlobalConfig.languageCode = language;
  GlobalConfig.appInfo = { loyaltyOffNote } as AppInfo;
  showFlushbar.mockClear();
  await Promise.all([events.serviceOff.announce(), events.serviceOff.announce()]);
  expect(showFlushbar).toHaveBeenCalledExactlyOnceWith(note, expect.anything());

  // The next one is told again.
  showFlushbar.mock.calls[0][1].onClose();
  await events.serviceOff.announce();
  expect(showFlushbar).toHaveBeenCalledTimes(2);
  // All cases share one listener, whose flag must be down again before the next.
  showFlushbar.mock.calls[1][1].onClose();
});
