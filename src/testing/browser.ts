import { configure } from "mobx";
import { beforeEach } from "vitest";
import { whenAllLoaded } from "~/core/ApiResponse";
import { endRun } from "~/core/read";
import { wait } from "~/core/wait";

// A test puts the app into a state without asking.
configure({ enforceActions: "never" });

// Every test in the browser runs on a new phone, with a sandbox of its own on the dev server.
beforeEach(async () => {
  // What still comes for the test before would be kept on the new phone.
  await Promise.race([whenAllLoaded(), wait(5000)]);
  endRun();
  localStorage.clear();
  document.cookie = `sandbox=${crypto.randomUUID()}; path=/`;
});
