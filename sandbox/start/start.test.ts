/*
 * Covers device registration, the signature check, the token check, the configuration and the
 * language setting through a TestClient. Each test starts with a fresh client that has already
 * registered, so its client id, token and signature exist before the first request. Tests use the
 * client's get and post helpers, or send where they write the query or the body themselves.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { TestClient } from "../TestClient";

let app: TestClient;
beforeEach(async () => {
  app = new TestClient();
  await app.register();
});

test("registers a device with HTTP 201, and only with its full description", async () => {
  expect(await app.register()).toMatchObject({ status: 201, body: { status: "success" } });
  // With uid alone, the other five fields that registration asks for are absent.
  const body = new URLSearchParams({ uid: "device-1" });
  const refused = await app.send("/api/index/init", { method: "POST", body });
  expect(refused.body.status).toBe("error");
});

describe("a request that this installation has not signed", () => {
  // Each row spoils one part of a query that would otherwise pass: "sign=0" puts a 0 in front of
  // the real signature and leaves the rest right. The last row drops the query altogether.
  test.each([
    ["a wrong signature", (query: string) => query.replace("sign=", "sign=0")],
    ["another client id", (query: string) => query.replace("apiclientid=", "apiclientid=9")],
    ["a token never issued", (query: string) => query.replace("token=", "token=x")],
    ["no registration", () => ""],
  ])("%s is refused by both back ends", async (_, spoil) => {
    const query = `?apiclientid=${app.clientId}&token=${app.token}&sign=${app.sign}`;
    const main = await app.send(`/api/index/appInit${spoil(query)}`);
    // The main back end refuses inside an HTTP 200 answer, with the code as text. The loyalty back
    // end below uses HTTP 401 itself and a numeric statusCode.
    expect(main).toMatchObject({ status: 200, body: { status: "error", code: "401" } });
    const loyalty = await app.send(`/api/loyalty/user-profile/info${spoil(query)}`);
    expect(loyalty).toMatchObject({ status: 401, body: { message: { statusCode: 401 } } });
  });

  test("is let through with its registration in the body", async () => {
    const registration = { apiclientid: app.clientId, token: app.token, sign: app.sign };
    const body = JSON.stringify({ ...registration, sitecode: 1101, page: 1, limit: 50 });
    const answer = await app.send("/api/voucher/list-voucher", { method: "POST", body });
    expect(answer.body.status).toBe("success");
  });
});

test("tells with the token check, and only then, whether a member is signed in", async () => {
  // An empty string replaces the default query, so isValid("") asks without the check.
  const isValid = async (query = "&idm_check=1") => {
    const { body } = await app.get("index/appInit", query);
    return body.message.token_valid;
  };
  expect(await isValid()).toBe(false);
  await app.signIn("zu100001", "258013");
  expect(await isValid()).toBe(true);
  // The member is still signed in here; only the missing idm_check makes this false.
  expect(await isValid("")).toBe(false);
  await app.controls.expireTokens();
  expect(await isValid()).toBe(false);
});

test("the configuration holds its records as JSON text", async () => {
  const { message } = (await app.get("index/appInit")).body;
  const records = Object.entries<unknown>(message).filter(
    ([, value]) => typeof value === "string" && /^[[{]/.test(value),
  );
  // Without this, a filter that found nothing would let the loop below pass without checking a
  // record.
  expect(records.length).toBeGreaterThan(15);
  for (const [, text] of records) expect(() => JSON.parse(text as string)).not.toThrow();
  expect(message.order_store_id).toMatchObject({ "1": "Zu! Long Biên" });
});

test("a language setting changes what the main back end answers in", async () => {
  // Reads the first store's services, which are worded by the device's language.
  const parking = async () => (await app.get("store/get-list-store")).body.message[0].services;
  expect(await parking()).toContain("giữ xe");
  await app.post("index/updateSetting", { setting: { language: "en" } });
  expect(await parking()).toContain("parking");
  const refused = await app.post("index/updateSetting", { setting: { language: "fr" } });
  expect(refused.body.status).toBe("error");
});
