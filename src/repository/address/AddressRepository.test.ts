/*
 * Checks that the changes to the address book go by the status in the body: each is answered with
 * HTTP 500 and "success", and must still give data.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { AddressRepository } from "./AddressRepository";

const nowhere = { province: undefined, district: undefined, wards: undefined };
const draft = { ...nowhere, street: "36 Xuân Thủy", lat: 21.03, lng: 105.78, isDefault: false };

// A new address takes its id, 7, from the answer; a changed one keeps the 2 it was called with.
test.each([
  ["added", () => AddressRepository.saveAddress(draft), { id: 7 }, 7],
  ["changed", () => AddressRepository.saveAddress({ ...draft, id: 2 }), "", 2],
  ["removed", () => AddressRepository.removeAddress(2), "", ""],
])(
  "an address is %s when the back end says so, whatever the HTTP status",
  async (_, change, message, data) => {
    await startApp({ member: "0912345678" });
    await sandbox.fail({ path: "/api/loyalty/", status: 500, body: { status: "success", message } });
    expect(await change()).toEqual({ data });
  },
);
