import { configure } from "mobx";
import { afterAll, beforeEach, vi } from "vitest";
import { http } from "~/core/http";
import { endRun } from "~/core/read";
import { stored } from "~/platform/__mocks__/preferences";
import { type AttributionOptions, attribution } from "~/platform/attribution";

// Every plain test runs on this phone: what it stores is a map, its services and its messages are spies.
vi.mock("~/platform/app");
vi.mock("~/platform/device");
vi.mock("~/platform/network");
vi.mock("~/platform/preferences");
vi.mock("~/platform/service");
vi.mock("~/ui/message/AppSnackBar", () => ({
  AppSnackBar: { showFlushbar: vi.fn(), showSimpleTopFlash: vi.fn() },
}));

// The attribution service is there from the start, and takes every event at once.
attribution.create({} as AttributionOptions);

// A test puts the app into a state without asking.
configure({ enforceActions: "never" });

beforeEach(() => {
  endRun();
  stored.clear();
});

// The next test file has this thread's `fetch`. What this one's app asks for only then would count there as its own.
afterAll(() => {
  const never = () => new Promise<never>(() => {});
  Object.assign(http, { get: never, post: never, reach: never, download: never } satisfies typeof http);
});
