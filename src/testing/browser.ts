import { beforeEach } from "vitest";

// Every test in the browser runs on a new phone, with a sandbox of its own on the dev server.
beforeEach(() => {
  localStorage.clear();
  document.cookie = `sandbox=${crypto.randomUUID()}; path=/`;
});
