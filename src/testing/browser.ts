import { configure } from "mobx";
import { beforeEach } from "vitest";

// A test puts the app into a state without asking.
configure({ enforceActions: "never" });

// Every test in the browser runs on a new phone, with a sandbox of its own on the dev server.
beforeEach(() => {
  localStorage.clear();
  document.cookie = `sandbox=${crypto.randomUUID()}; path=/`;
});
