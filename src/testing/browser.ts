import { configure, runInAction } from "mobx";
import React from "react";
import { flushSync } from "react-dom";
import { beforeEach, vi } from "vitest";
import { PATIENCE } from "~/core/http";
import { endRun, read } from "~/core/read";
import { wait } from "~/core/wait";
import { appTranslations } from "~/locale/AppTranslations";
import { whenIdle } from "~/platform/idle";
import { ImageCache } from "~/ui/image/ImageCache";
import { messageList } from "~/ui/message/messageList";
import { navigator } from "~/ui/navigator/Navigator";
import "~/style/fonts.css";
import "~/style/global.css";
import { newRun } from "./newRun";

// Test files that run one after another share a page, which saves half a minute of loading. Each finds the app as it is
// when it is opened.
vi.restoreAllMocks();
vi.unstubAllGlobals();
newRun();
runInAction(() => {
  navigator.entries = [];
  Object.assign(appTranslations, { localisedValues: {}, isPartial: false });
});

// A test puts the app into a state without asking.
configure({ enforceActions: "never" });

// Who draws something goes on when it is there. React itself waits only in its version for developers.
Object.assign(React, { act: async (draw: () => Promise<void>) => flushSync(draw) });
const { cleanup } = await import("vitest-browser-react");

// No picture lies on the device: opening their index takes its time, and only one test at a time can. `restoreAllMocks`
// would bring it back for all tests of a file: they restore their own.
vi.spyOn(ImageCache.prototype, "open").mockResolvedValue(undefined);
vi.spyOn(ImageCache.prototype, "keep").mockImplementation(
  async (address, source) => void read(ImageCache).seen.set(address, source),
);

// A busy machine may answer later than the app would wait. Whoever waits for less looks for what comes of it.
const giveUp = AbortSignal.timeout;
vi.spyOn(AbortSignal, "timeout").mockImplementation(time => giveUp(time < PATIENCE ? time : 6 * PATIENCE));

const requests = vi.spyOn(window, "fetch");

/** Resolves when all that was asked for has come, and nothing more is asked for because of it. */
async function whenAnswered(): Promise<void> {
  for (await whenIdle(); requests.mock.results.length > 0; await whenIdle()) {
    const answers = requests.mock.results.map(({ value }) => value);
    requests.mockClear();
    await Promise.allSettled(answers);
  }
}

// Every test in the browser runs on a new phone, with a sandbox of its own on the dev server.
beforeEach(async () => {
  await cleanup();
  vi.useRealTimers();
  // What still comes for the test before would open there, or be kept.
  await Promise.race([whenAnswered(), wait(5000)]);
  endRun();
  messageList.closeAll();
  localStorage.clear();
  document.cookie = `sandbox=${crypto.randomUUID()}; path=/`;
});
