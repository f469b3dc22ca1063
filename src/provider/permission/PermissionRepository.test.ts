/*
 * Checks when the shopper's position and the camera may be used, with the phone, the dialog and
 * the analytics mocked. Each case sets the phone's answers, then looks at the result and at what
 * was logged or asked.
 */
import { expect, test, vi } from "vitest";

/**
 * Vitest moves `vi.mock` above the imports, so the mocks that its factories use must be hoisted
 * too.
 */
const { phone, ask, logLocationTrack } = vi.hoisted(() => ({
  phone: {
    locationServiceOn: vi.fn(),
    allowLocation: vi.fn(),
    currentPosition: vi.fn(),
    allowCamera: vi.fn(),
  },
  ask: vi.fn(),
  logLocationTrack: vi.fn(),
}));
vi.mock("~/platform/location", () => phone);
vi.mock("~/platform/camera", () => phone);
// Without app settings the camera check returns true before it asks the phone.
vi.mock("~/platform/settingsPage", () => ({ hasAppSettings: () => true, openAppSettings: async () => {} }));
vi.mock("~/ui/dialog/ask", () => ({ ask }));
vi.mock("../store/LogNearestStore", () => ({
  LogNearestStore: class {
    logLocationTrack = logLocationTrack;
  },
}));
vi.mock("../start/firstPageShown", () => ({ firstPageShown: async () => {} }));

import { PermissionRepository } from "./PermissionRepository";

const here = { latitude: 10.8, longitude: 106.7 };

test.each([
  ["all is allowed", { on: true, allowed: true, found: true }, {}, here],
  ["the location is refused", { on: true, allowed: false, found: true }, {}, undefined],
  ["no position comes in time", { on: true, allowed: true, found: false }, {}, undefined],
  ["the service is off", { on: false, allowed: true, found: true }, {}, undefined],
  ["the shopper switches the service on", { on: false, allowed: true, found: true }, { askGPS: true }, here],
  [
    "the shopper leaves the service off",
    { on: false, allowed: true, found: false },
    { askGPS: true },
    undefined,
  ],
])("the location when %s", async (_, { on, allowed, found }, options, position) => {
  phone.locationServiceOn.mockResolvedValue(on);
  // This throws while the service is off, so the case where it gets switched on passes only if
  // `getLocation` skips this question and reads the position directly.
  phone.allowLocation.mockImplementation(async () => {
    if (!on) throw new Error("the phone doesn't tell while the service is off");
    return allowed;
  });
  phone.currentPosition.mockImplementation(async () => {
    if (!found) throw new Error("timeout");
    return here;
  });

  expect(await PermissionRepository.getLocation(options)).toEqual(position);
  // The report isn't awaited by `getLocation` and goes through a dynamic import, so it needs a
  // turn of the timer to arrive.
  await new Promise(resolve => setTimeout(resolve));
  expect(logLocationTrack.mock.calls).toEqual(position ? [[here]] : []);
});

test.each([
  ["granted", true, 0],
  ["refused", false, 0],
  ["blocked", false, 1],
])("a camera that is %s", async (permission, isAllowed, dialogs) => {
  phone.allowCamera.mockResolvedValue(permission);
  expect(await PermissionRepository.checkCameraPermission()).toBe(isAllowed);
  expect(ask).toHaveBeenCalledTimes(dialogs);
});
