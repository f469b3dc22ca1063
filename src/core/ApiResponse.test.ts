/*
 * Pins down when an ApiResponse loads, keeps and drops its data while the shopper's store,
 * language and sign-in change. The tests hand in requests of their own and share the observable
 * GlobalConfig, which move changes and beforeEach sets back. The last test also goes through
 * lastAnswers, which outlasts a single ApiResponse and so stands in for an earlier run.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ApiResponse } from "./ApiResponse";
import type { Bond } from "./bonds";
import { GlobalConfig } from "./GlobalConfig";
import { lastAnswers } from "./storage/lastAnswers";

beforeEach(() => move({ languageCode: "vi", storeId: 12, userInfoLoyalty: undefined }));

/**
 * In one action, so that MobX reactions run once, after all values are set and before move
 * returns. That is why the tests can look at the outcome on the very next line.
 */
function move(change: Partial<typeof GlobalConfig>) {
  runInAction(() => Object.assign(GlobalConfig, change));
}
const member = (phone: string) => ({ userInfoLoyalty: { phone } as UserInfoLoyalty });

test.each<[Bond, object]>([
  ["store", { storeId: 15 }],
  ["language", { languageCode: "en" }],
  ["member", member("0912345678")],
])(
  "data that is bound to the %s goes when that changes, and is loaded anew when it is asked for",
  async (bond, change) => {
    // Answers with the number of its calls so far. Two gets at once that leave 1 have shared a
    // request, and the 2 at the end proves a second one.
    const request = vi.fn(async () => request.mock.calls.length);
    const bound = new ApiResponse(request, [bond]);
    const free = new ApiResponse(async () => 0, []);
    expect([bound.status, bound.message]).toEqual([undefined, "Not load yet"]);
    await Promise.all([bound.get(), bound.get(), free.get()]);
    expect([bound.data, free.data]).toEqual([1, 0]);
    move(change);
    expect([bound.status, bound.data, free.data]).toEqual([undefined, undefined, 0]);
    expect(await bound.get()).toBe(2);
  },
);

test("what only members have is asked for only while one is signed in", async () => {
  const request = vi.fn(async () => GlobalConfig.userInfoLoyalty?.phone);
  const orders = new ApiResponse(request, ["members-only"]);
  // Nobody is signed in, which is no error: the status stays undefined.
  expect([await orders.get(), orders.status, orders.needsMember]).toEqual([undefined, undefined, true]);
  expect(request).not.toHaveBeenCalled();
  move(member("0912345678"));
  expect(await orders.get()).toBe("0912345678");

  // The member signs out before the load is awaited, so the phone number must reach neither the
  // caller nor the data.
  const late = orders.load();
  move({ userInfoLoyalty: undefined });
  expect([await late, orders.data]).toEqual([undefined, undefined]);
});

test("a load that the shopper's change of store overtook runs again for the new one", async () => {
  const response = new ApiResponse(async () => {
    const asked = GlobalConfig.storeId;
    // The store changes in the middle of the first run, which still returns 12. The second run
    // finds 15, moves nothing and ends.
    if (asked === 12) move({ storeId: 15 });
    return asked;
  }, ["store"]);
  expect(await response.load()).toBe(15);
  expect(response.data).toBe(15);
});

test("what is there stays in sight while it is loaded anew, and when that fails", async () => {
  const request = vi.fn(async (): Promise<string | undefined> => "old");
  const response = new ApiResponse(request);
  await response.load();
  request.mockResolvedValueOnce(undefined);
  const reload = response.load();
  // Looked at before the reload ends: with data in sight the status doesn't go back to "loading".
  expect([response.data, response.status]).toEqual(["old", "success"]);
  expect([await reload, response.data]).toEqual([undefined, "old"]);

  // A request handed to load asks something else, so here the old data goes at once.
  const other = response.load(async () => "answer to another question");
  expect([response.data, response.status]).toEqual([undefined, "loading"]);
  await other;
  expect(response.data).toBe("answer to another question");
});

test.each([[["first", "second"]], [["second", "first"]]])(
  "of two loads that overlap, the later one counts, and who waits for either gets it: %s",
  async order => {
    const response = new ApiResponse<string>();
    const finish: Record<string, () => void> = {};
    // Keeps each resolve by name, so that the test decides which load ends first. The loop calls
    // them without waiting, so load has to start its request at once.
    const load = (name: string) =>
      response.load(() => new Promise(resolve => (finish[name] = () => resolve(name))));
    const loads = [load("first"), load("second")];
    for (const name of order) {
      finish[name]();
      // A timer fires after the pending promise callbacks, so one load is dealt with before the
      // next ends.
      await new Promise(resolve => setTimeout(resolve));
    }
    expect(await Promise.all(loads)).toEqual(["second", "second"]);
  },
);

test.each<[string, () => Promise<undefined>, string]>([
  ["without an answer", async () => undefined, "load fail"],
  ["that fails", () => Promise.reject(new Error("no network")), "Error: no network"],
  [
    "that fails before it gives a promise",
    () => {
      // Thrown in a plain function, so there is no promise to reject: load has to catch this as
      // well.
      throw new Error("no store");
    },
    "Error: no store",
  ],
])("a load %s ends in an error", async (_, request, message) => {
  const response = new ApiResponse<string>(request);
  await response.load();
  expect([response.status, response.message]).toEqual(["error", message]);
});

test.each([
  ["", false],
  ["[]", false],
  ["null", false],
  ['{"status":"SUCCESS"}', false],
  ['{"status":"success"}', true],
])("the answer %j is a success: %s", (body, isSuccess) =>
  expect(ApiResponse.isSuccess(body)).toBe(isSuccess),
);

test("the next run shows what was answered last for the same place until the new answer comes", async () => {
  const banners = (request: () => Promise<string | undefined>) =>
    new ApiResponse(request, ["store"], { keptAs: "banners" });
  // The answer is kept by name and by the value of its bond, here store 12 as text.
  const isKept = async () => (await lastAnswers.find("banners", "12")) !== undefined;
  await banners(async () => "old").load();
  await expect.poll(isKept).toBe(true);

  // The request stays open until answer is called, so the "old" seen before that can only be the
  // kept one.
  let answer = (_?: string) => {};
  const request = () => new Promise<string | undefined>(resolve => (answer = resolve));
  const next = banners(request);
  const loading = next.get();
  await expect.poll(() => next.data).toBe("old");
  answer("new");
  expect([await loading, next.data]).toEqual(["new", "new"]);

  await expect.poll(() => lastAnswers.find("banners", "12")).toBe("new");
  // Fails with an answer kept for store 12, which is shown all the same. For store 15 nothing is
  // kept, so the same failure leaves an error and no data.
  const withoutAnswer = banners(async () => undefined);
  await withoutAnswer.get();
  await expect.poll(() => withoutAnswer.data).toBe("new");
  move({ storeId: 15 });
  await withoutAnswer.get();
  expect([withoutAnswer.status, withoutAnswer.data]).toEqual(["error", undefined]);
});
