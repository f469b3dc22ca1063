/*
 * Feeds `checkAnswer` with responses that a stubbed `fetch` gives to `http`, and watches which
 * events it announces. Two spies stay subscribed for the whole file, while the member, the token
 * and the tracing switch are set again before each test. A helper queues one response, asks for it
 * under an address that holds the token, and returns what the check makes of it.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { AppInfo } from "~/model/start/AppInfo";
import type { UserStatus } from "~/model/start/UserStatus";
import { checkAnswer } from "./checkAnswer";
import { events } from "./events";
import { GlobalConfig } from "./GlobalConfig";
import { http } from "./http";

const fetched = vi.fn<(url: string, init: RequestInit) => Promise<Response>>();
vi.stubGlobal("fetch", fetched);
const serviceOff = vi.fn();
const unauthorised = vi.fn();
events.serviceOff.listen(serviceOff);
events.unauthorised.listen(unauthorised);

const member = { phone: "0912345678" } as UserInfoLoyalty;

beforeEach(() => {
  runInAction(() => {
    GlobalConfig.userInfoLoyalty = member;
    // Without tracing no log goes out, so the single queued response is the only one that is asked
    // for.
    GlobalConfig.appInfo = undefined;
    // A 401 counts as the member's only where this token occurs in the request.
    GlobalConfig.userStatus = { token: "secret", apiclientid: 7, sign: "s" } as UserStatus;
  });
});

async function answer(status: number, body: unknown) {
  const text = typeof body === "string" ? body : JSON.stringify(body);
  fetched.mockResolvedValueOnce(new Response(text, { status }));
  return checkAnswer(await http.get("https://zu.test/api/loyalty/x?token=secret"));
}

// The last column is the replacement's status. 502 is kept from the envelope, 200 becomes 999 so
// that it can't pass for a success, and 999 also stands in where there is no message.
test.each<[string, number, unknown, number]>([
  ["a status of its own", 299, { message: { succeeded: false } }, 0],
  ["a status within the envelope", 200, { message: { statusCode: 502 } }, 502],
  ["an error code", 200, { message: { statusCode: 200, error: { code: 299 } } }, 999],
  ["no message", 299, {}, 999],
])("the service is off: %s", async (_, status, body, expected) => {
  const replacement = await answer(status, body);
  expect(replacement).toMatchObject({ status: expected, body: "", isTold: true });
  // The check doesn't wait for this announcement, but its listeners run a microtask later, before
  // the helper's promise settles.
  expect(serviceOff).toHaveBeenCalledOnce();
  expect(unauthorised).not.toHaveBeenCalled();
});

// Where no envelope can be read, the check returns before it looks at the HTTP status, so even 299
// announces nothing.
test.each<[string, number, unknown]>([
  ["a server's own page", 502, "<html>Bad gateway</html>"],
  ["a service-off answer that can't be read", 299, "off"],
  ["a message that is a text", 200, { message: "299" }],
])("passes unchanged: %s", async (_, status, body) => {
  expect(await answer(status, body)).toMatchObject({ status });
  expect(serviceOff).not.toHaveBeenCalled();
});

test("a refused token signs the member out, and the caller gets the answer all the same", async () => {
  const body = { message: { error: { code: 401 } } };
  expect(await answer(200, body)).toMatchObject({ status: 200, body: JSON.stringify(body) });
  expect(unauthorised).toHaveBeenCalledOnce();

  // The count stays at one: with nobody signed in, the same refusal announces nothing more.
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  await answer(401, body);
  expect(unauthorised).toHaveBeenCalledOnce();
});

test("a token is refused in a body as well as in an address", async () => {
  fetched.mockResolvedValueOnce(new Response("{}", { status: 401 }));
  await checkAnswer(
    await http.post("https://zu.test/api/voucher/add-voucher", { body: '{"token":"secret"}' }),
  );
  expect(unauthorised).toHaveBeenCalledOnce();
});

test("a refusal of the token from before the sign-in leaves the member alone", async () => {
  // The helper's address still names "secret", as a late answer's would, which no longer matches.
  GlobalConfig.userStatus = { token: "new" } as UserStatus;
  await answer(401, {});
  expect(unauthorised).not.toHaveBeenCalled();
});

test("while tracing is on, the back end gets its chain back, without what the address hides", async () => {
  GlobalConfig.appInfo = { tracing: true } as AppInfo;
  const headers = { tracing: "Gate:1;Points:2" };
  // The first response is the one under test, the second answers the log. Its body is no JSON, so
  // the record falls back to HTTP 500 with a null title.
  fetched.mockResolvedValueOnce(new Response("no json", { status: 500, headers }));
  fetched.mockResolvedValueOnce(new Response("{}"));
  const request = { body: "{}", headers: { requestId: "r1" } };
  await checkAnswer(await http.post("https://zu.test/api/loyalty/auth/token?token=secret", request));
  // The log is sent without being waited for, hence the polling.
  await expect.poll(() => fetched).toHaveBeenCalledTimes(2);

  const [url, { body }] = fetched.mock.calls[1];
  expect(url).toContain("/api/loyalty/user-profile/log-tracing?");
  expect(JSON.parse(`${body}`)).toEqual({
    requestId: "r1",
    actionName: "/api/loyalty/auth/token",
    error: { title: null, code: 500, details: {} },
    tracing: expect.stringMatching(/^Gate:1;Points:2;ZuApp:\d+$/),
  });
});
