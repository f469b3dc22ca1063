/*
 * Checks which requests of the app answer a visitor and which need a member. The whole block runs
 * twice, once with a signed-in client and once without, and the same tables of paths serve both
 * runs. Public paths must succeed in both; the paths for members must succeed in the first and
 * answer with an error in the second.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { TestClient } from "../TestClient";

/**
 * Query text is appended to the path's own query, hence the leading "&".
 */
const SITE = "&sitecode=1101";
/**
 * Null and empty fields are sent on purpose: the server has to accept them as they are.
 */
const page = { sitecode: 1101, page: 1, limit: 50, client: "", code: null, platform: 1 };
/**
 * Spread into both tracking requests, which differ in the fields that may be null, empty or
 * absent.
 */
const tracked = { event_name: "open", event_type: "user_behavior", event_value: "02.011.001" };

describe.each([
  ["a signed-in member", true],
  ["a visitor", false],
])("what the app asks for around a sign-in, for %s", (_, isSignedIn) => {
  // One client per run, shared by its tests and set up once, so the tests must not sign it out or
  // change its token.
  const app = new TestClient();
  beforeAll(async () => {
    await app.register();
    if (isSignedIn) await app.signIn("zu100001", "258013");
  });

  // A path listed here that starts to demand a member fails in the visitor's run only.
  test.each([
    ["index/appInit", "&idm_check=1"],
    ["store/get-list-store", ""],
    ["order2/store-last-order", ""],
    ["address/get-list-province", "&parent=null"],
    ["loyalty/registration/security-question-list", ""],
    ["loyalty/registration/get-business-type", ""],
  ])("GET %s is for everybody", async (path, query) => {
    expect((await app.get(path, query)).body.status).toBe("success");
  });

  // Some paths appear twice with different bodies, such as a storeID of 1 and of -1, since both
  // forms must be accepted.
  test.each([
    ["index/update-player-id", { player_id: "player-1" }],
    ["store/save-store-to-customer", { storeID: 1 }],
    ["store/save-store-to-customer", { storeID: -1 }],
    ["home-button/get-list", { sitecode: 1101, storeID: 1 }],
    ["popup/get-popup-info", {}],
    ["activity/get-activity", {}],
    ["product/get-status-checkprice", undefined],
    ["voucher/list-voucher", page],
    ["tracking/add", { phone: null, tracking_type: 1, tracking_name: "1003", ...tracked }],
    ["tracking/add", { phone: "", tracking_type: 5, tracking_name: null, metadata: "{}", ...tracked }],
    [
      "loyalty/user-profile/log-tracing",
      { requestId: "1", actionName: "/api", error: {}, tracing: "ZuApp:1" },
    ],
  ])("POST %s is for everybody", async (path, body) => {
    expect((await app.post(path, body)).body.status).toBe("success");
  });

  test.each([
    ["loyalty/user-profile/info", ""],
    ["loyalty/user-profile/get-earn-burn-state", ""],
    ["loyalty/user-profile/get-card-member", ""],
    ["loyalty/get-point/balance", SITE],
    ["loyalty/cash-campaign/search", ""],
    ["loyalty/list-address/index", ""],
    ["receipt/get-receipt", ""],
  ])("GET %s is for members", async (path, query) => {
    // Looks at the status in the body, so it holds for each envelope, whatever the HTTP status is.
    expect((await app.get(path, query)).body.status).toBe(isSignedIn ? "success" : "error");
  });

  // The same rule for POST: the visitor's body is the same as the member's, so the missing sign-in
  // is the only difference.
  test.each([
    ["order2/count-order", { phone: null }],
    ["login/getInformation", { phone: "0912345678" }],
    ["user/add-consent", { version: "v1", status: 1, type: 0 }],
  ])("POST %s is for members", async (path, body) => {
    expect((await app.post(path, body)).body.status).toBe(isSignedIn ? "success" : "error");
  });
});
