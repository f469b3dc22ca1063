/*
 * Tests the controls by which a test steers the sandbox: faults, delays, cut connections, the list
 * of requests and the configuration. Each test starts with a new client, so no fault or request is
 * carried over from the one before.
 */
import { beforeEach, expect, test } from "vitest";
import { DroppedConnection } from "./core/Faults";
import { TestClient } from "./TestClient";

const LOCALE = "/files/mobile-app/locale/remote_vi.json";

let app: TestClient;
beforeEach(() => {
  app = new TestClient();
});

test("a fault hits the next requests of its path, then the answer is as ever", async () => {
  await app.controls.fail({ path: "/files/", status: 503, body: { off: true }, times: 2 });
  // Lies outside the fault's path, so it is answered as usual and uses up neither of the two
  // failures.
  expect(await app.send("/services/crash/x")).toMatchObject({ status: 200 });
  expect(await app.send(LOCALE)).toEqual({ status: 503, body: { off: true } });
  expect(await app.send(LOCALE)).toMatchObject({ status: 503 });
  expect(await app.send(LOCALE)).toMatchObject({ status: 200 });
});

test("a delay holds back the ordinary answer; a drop cuts the connection", async () => {
  await app.controls.fail({ path: LOCALE, delay: 60 });
  const start = performance.now();
  expect(await app.send(LOCALE)).toMatchObject({ status: 200 });
  // The bound is 5 milliseconds below the delay, so that a timer which fires slightly early
  // doesn't fail the test.
  expect(performance.now() - start).toBeGreaterThan(55);
  await app.controls.fail({ path: LOCALE, drop: true });
  await expect(app.send(LOCALE)).rejects.toThrow(DroppedConnection);
});

test("an endless fault lasts until it is healed", async () => {
  // Here 0 stands for no limit, not for no failures.
  await app.controls.fail({ path: LOCALE, status: 500, times: 0 });
  for (const _ of [1, 2, 3]) expect((await app.send(LOCALE)).status).toBe(500);
  await app.controls.heal();
  expect((await app.send(LOCALE)).status).toBe(200);
});

test("lists what it received, with parsed bodies, but not the controls", async () => {
  await app.register();
  // The body is sent as a plain string, hence the text/plain below; the list shows it parsed all
  // the same.
  await app.send("/services/analytics/event?a=1", { method: "POST", body: '{"name":"home"}' });
  await app.controls.fail({ path: "/nowhere" });
  // The lengths must match too, so a listed control call would fail this.
  expect(await app.controls.requests()).toMatchObject([
    { method: "POST", path: "/api/index/init", body: { name: "Vemo App" } },
    {
      path: "/services/analytics/event",
      query: { a: "1" },
      headers: { "content-type": "text/plain;charset=UTF-8" },
      body: { name: "home" },
    },
  ]);
  await app.controls.forgetRequests();
  expect(await app.controls.requests()).toEqual([]);
});

test("each sandbox has a configuration of its own", async () => {
  const other = new TestClient();
  // Changes one of the two clients only; the other must still be told 0.
  await app.controls.configure({ maintain: 1 });
  const answers = [];
  for (const client of [app, other]) {
    await client.register();
    answers.push((await client.get("index/appInit")).body.message.maintain);
  }
  expect(answers).toEqual([1, 0]);
});
