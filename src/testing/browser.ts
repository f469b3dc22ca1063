import { configure } from "mobx";
import React from "react";
import { flushSync } from "react-dom";
import { beforeEach, vi } from "vitest";
import { whenAllLoaded } from "~/core/ApiResponse";
import { PATIENCE } from "~/core/http";
import { endRun } from "~/core/read";
import { wait } from "~/core/wait";
import { imageCache } from "~/ui/image/ImageCache";

// A test puts the app into a state without asking.
configure({ enforceActions: "never" });

// Who draws something goes on when it is there. React itself waits only in its version for developers.
Object.assign(React, { act: async (draw: () => Promise<void>) => flushSync(draw) });

// Nothing puts pictures on the device: the index of those that lie there takes its time to open.
vi.spyOn(imageCache, "keep").mockImplementation(
  async (address, source) => void imageCache.seen.set(address, source),
);

// A busy machine may answer later than the app would wait. Whoever waits for less looks for what comes of it.
const giveUp = AbortSignal.timeout;
AbortSignal.timeout = time => giveUp(time < PATIENCE ? time : 6 * PATIENCE);

// Every test in the browser runs on a new phone, with a sandbox of its own on the dev server.
beforeEach(async () => {
  // What still comes for the test before would be kept on the new phone.
  await Promise.race([whenAllLoaded(), wait(5000)]);
  endRun();
  localStorage.clear();
  document.cookie = `sandbox=${crypto.randomUUID()}; path=/`;
});
