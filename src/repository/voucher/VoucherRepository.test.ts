/*
 * Pushes a voucher through the real repository with only `fetch`, the store and the customer
 * replaced, so each case covers both the request that goes out and the outcome read from the
 * answer.
 */
import { expect, test, vi } from "vitest";

// Imports run before ordinary statements. Hoisting sets the variable before any imported module
// can read it.
vi.hoisted(() => vi.stubEnv("VITE_VOUCHER_CLIENT", "zu-test-voucher-0000"));

import { lost } from "~/core/Answer";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { readUserInfo } from "~/model/account/UserInfo";
import type { Store } from "~/model/store/Store";
import { VoucherRepository } from "./VoucherRepository";

vi.spyOn(currentStore, "getCurrentStore").mockReturnValue({ siteCode: 1101 } as Store);
GlobalConfig.userInfo = readUserInfo(new JsonReader({ customerID: 123 }));

test.each([
  ["taken", { status: "success" }, { data: true }],
  ["refused", { status: "error", message: "vc_error_store" }, { refusal: "vc_error_store" }],
  ["not understood", "<html>busy</html>", lost()],
])("a pushed voucher that is %s", async (_, answer, outcome) => {
  // The markup is stringified too, so it arrives as valid JSON that is a string and not an object.
  const fetch = vi.fn(async (..._: unknown[]) => new Response(JSON.stringify(answer)));
  vi.stubGlobal("fetch", fetch);
  expect(await VoucherRepository.mappingVoucher(2, 12)).toEqual(outcome);

  const [[url, request]] = fetch.mock.calls as [[string, { body: string }]];
  // The client is taken out because it is Base64: decoded, it must be the stubbed key followed
  // directly by customer 123.
  const { client, ...body } = JSON.parse(request.body);
  expect(url).toBe("https://zu.test/api/voucher/mapping-voucher");
  expect(body).toMatchObject({ sitecode: 1101, siteCode: 1101, voucherID: 12, type: 2 });
  expect(atob(client)).toBe("zu-test-voucher-0000123");
});
