/*
 * Posts once for each kind of request through a started app and compares all the headers that the
 * sandbox recorded, so an additional one fails as well as a missing one.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { type MainRequest, mainApi } from "./mainApi";

/**
 * There is no request id here: `loyaltyHeader` adds that, not `shopperHeader`.
 */
const WHO_ASKS = {
  "content-type": "application/json",
  clientid: expect.any(String),
  bucode: "zuh",
  osclient: expect.any(String),
  platform: "APP",
  devicename: expect.any(String),
  clientapplication: "ZuApp",
  language: "vi",
  storeid: expect.any(String),
};

// For a form the code names no content type; `fetch` derives it from the `URLSearchParams` body.
test.each<[string, MainRequest<true>["as"], object]>([
  ["nothing special", undefined, { "content-type": "text/plain; charset=utf-8" }],
  ["secure", "secure", { "content-type": "text/plain; charset=utf-8" }],
  ["JSON by name", "json", { "content-type": "application/json" }],
  ["about the cart", "cart", WHO_ASKS],
  ["a form", "form", { "content-type": "application/x-www-form-urlencoded;charset=UTF-8" }],
])("a request that is %s goes out with these headers, and no others", async (_, as, headers) => {
  await startApp({ member: "0912345678" });
  await mainApi.post("x", { a: "1" }, () => true, { as, ofMember: true });
  const sent = (await sandbox.requests()).find(({ path }) => path === "/api/x");
  expect(sent?.headers).toEqual(headers);
});
