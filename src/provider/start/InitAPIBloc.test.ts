/*
 * Runs InitAPIBloc against the sandbox back end and checks what becomes of the device's
 * registration. A token is kept, replaced or never stored, depending on how the two requests init
 * and appInit are answered. The last test follows a returning member, whose session is restored or
 * ended after init has already resolved. Clearing GlobalConfig before each test makes the bloc
 * rely on what is stored.
 */
import { reaction, runInAction } from "mobx";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";

// The real one waits for a settled page other than "/", which most tests here never open. Vitest
// hoists this call above the imports, so the bloc gets the replacement.
vi.mock("./firstPageShown", () => ({ firstPageFilled: async () => {} }));

import { currentMember } from "~/core/currentMember";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { stored } from "~/platform/__mocks__/preferences";
import { told } from "~/platform/__mocks__/service";
import { fillPhone } from "~/testing/fillPhone";
import { sandbox } from "~/testing/sandbox";
import { navigator } from "~/ui/navigator/Navigator";
import type { Fault } from "../../../sandbox/core/Faults";
import { InitAPIBloc } from "./InitAPIBloc";

/**
 * With nothing stored the empty object gives an undefined token, which the tests for an
 * unregistered device expect.
 */
const keptToken = async () =>
  JSON.parse((await EncrypStorageManager.getObjectByKey("init_info")) ?? "{}").token;

async function asked(): Promise<string[]> {
  const requests = await sandbox.requests("/api/index/");
  // The push id is sent under the same path prefix, so the filter keeps those requests out of the
  // count.
  return requests
    .map(({ path }) => path.replace("/api/index/", ""))
    .filter(path => /^(init|appInit)$/.test(path));
}

beforeEach(() => {
  // A leftover userInfoLoyalty would keep restoreMember from setting the profile.
  runInAction(() =>
    Object.assign(GlobalConfig, { userStatus: undefined, appInfo: undefined, userInfoLoyalty: undefined }),
  );
});

test("a device registers once, and then only shows its token", async () => {
  expect(await new InitAPIBloc().init()).toBe(true);
  const token = await keptToken();
  expect(await new InitAPIBloc().init()).toBe(true);
  // The first start registers and loads the configuration; the second has a stored token and needs
  // appInit alone.
  expect(await asked()).toEqual(["init", "appInit", "appInit"]);
  expect([await keptToken(), GlobalConfig.userStatus?.token]).toEqual([token, token]);
  // Looks at the raw preferences: the token must not stand there in plain text.
  expect(JSON.stringify([...stored])).not.toContain(token);
});

// A message that looks like a key is reported with the status. Free text, which may hold a
// member's name, is cut off, leaving "status 200".
test.each([
  ["with its key", "token_invalid", "status 200 token_invalid"],
  ["without what it says of the member", "Xin chào Thu Hà", "status 200"],
])("a refused token is reported %s, and the device registers anew", async (_, message, reported) => {
  await new InitAPIBloc().init();
  const token = await keptToken();
  // The new registration loads its configuration from this same path, so the test counts on the
  // fault hitting just the first request.
  await sandbox.fail({ path: "/api/index/appInit", body: { status: "error", message } });
  expect(await new InitAPIBloc().init()).toBe(true);
  expect(told("logEvent")).toEqual([{ name: "check_token_fail", parameters: { message: reported } }]);
  expect(await keptToken()).not.toBe(token);
});

test("each registration is told the push id", async () => {
  const tokens: string[] = [];
  for (const _ of [1, 2]) {
    // Without its stored registration the device registers anew, which gives a second token.
    stored.clear();
    await new InitAPIBloc().init();
    tokens.push(await keptToken());
  }
  const sent = async () =>
    (await sandbox.requests("/api/index/update-player-id")).map(({ query, body }) => [query.token, body]);
  // Polled because init doesn't wait until the push id has been sent.
  await expect.poll(sent).toEqual(tokens.map(token => [token, { player_id: "sandbox-device-1" }]));
});

test.each<[string, Omit<Fault, "path">]>([
  ["no connection", { drop: true }],
  ["a server that has an error of its own", { status: 503, body: "<html>busy</html>" }],
  ["a back end that is asked too often", { status: 429, body: { status: "error", message: "slow_down" } }],
  ["the sign-in page of a café's network", { body: "<html>Wi-Fi</html>" }],
  ["a configuration that can't be read", { body: { status: "success", message: {} } }],
])("%s is no refusal: the registration stays", async (_, fault) => {
  await new InitAPIBloc().init();
  const token = await keptToken();
  await sandbox.fail({ path: "/api/index/appInit", ...fault });
  // Here checkToken throws instead of giving nothing, so init ends in its catch and never reaches
  // the new registration.
  expect(await new InitAPIBloc().init()).toBe(false);
  expect(await keptToken()).toBe(token);
});

test.each<[string, Fault]>([
  [
    "a registration with another status",
    { path: "/api/index/init", status: 200, body: { status: "success" } },
  ],
  [
    "a configuration that can't be read",
    { path: "/api/index/appInit", body: { status: "success", message: {} } },
  ],
])("%s leaves the device unregistered", async (_, fault) => {
  await sandbox.fail(fault);
  expect(await new InitAPIBloc().init()).toBe(false);
  // Even where init was answered, nothing is kept: onFinish stores the status only once the
  // configuration is there too.
  expect([GlobalConfig.userStatus, await keptToken()]).toEqual([undefined, undefined]);
});

test.each([
  ["comes", "signed in", undefined],
  ["can't be had", "signed in", { status: 503 }],
  ["is refused", "told that it has ended", { status: 401, body: {} }],
])(
  "a member whose profile %s, though the configuration knows of no sign-in, is %s",
  async (_, state, fault) => {
    // Collects both outcomes in one list, so the final comparison also fails if a member is signed
    // in and told of the end as well.
    const states: string[] = [];
    onTestFinished(events.unauthorised.listen(() => void states.push("told that it has ended")));
    onTestFinished(reaction(currentMember, member => states.push(member ? "signed in" : "signed out")));
    await fillPhone({ member: "0912345678" }, sandbox);
    // Sends init down the path of endSession, where a refused profile is what ends the sign-in.
    await sandbox.configure({ token_valid: false });
    if (fault) await sandbox.fail({ path: "/api/loyalty/user-profile/info", ...fault });
    // endSession waits for this page before it announces anything.
    void navigator.push("/home");
    await new InitAPIBloc().init();
    await expect.poll(() => states).toEqual([state]);
  },
);
