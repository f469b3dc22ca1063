/*
 * Sends control requests through a test client and checks what they do to the ordinary requests
 * after them: faults, the list of requests and the configuration. Each test gets a client of its
 * own, and a fault has to be posted before the request that it is to hit.
 */
import { beforeEach, expect, test } from "vitest";
import { TestClient } from "../TestClient";
import { DroppedConnection } from "./Faults";

const LOCALE = "/files/mobile-app/locale/remote_vi.json";

let app: TestClient;
beforeEach(() => {
  app = new TestClient();
});

test("a fault hits the next requests of its path, then the answer is as ever", async () => {
  // The path is a prefix, so the crash service is spared and uses up no hit. The count goes from 2
  // to 1 to 0 with the two locale requests; at 0 the fault is removed, and the third gets the
  // ordinary answer.
  await app.control("POST", "faults", { path: "/files/", status: 503, body: { off: true }, times: 2 });
  expect(await app.send("/services/crash/x")).toMatchObject({ status: 200 });
  expect(await app.send(LOCALE)).toEqual({ status: 503, body: { off: true } });
  expect(await app.send(LOCALE)).toMatchObject({ status: 503 });
  expect(await app.send(LOCALE)).toMatchObject({ status: 200 });
});

test("a delay holds back the ordinary answer; a drop cuts the connection", async () => {
  // With no status, body or headers the fault only waits, and then the real answer is made.
  await app.control("POST", "faults", { path: LOCALE, delay: 60 });
  const start = performance.now();
  expect(await app.send(LOCALE)).toMatchObject({ status: 200 });
  // The bound lies 5 ms below the delay, since a timer may fire slightly early by this clock.
  expect(performance.now() - start).toBeGreaterThan(55);
  // The delay was for one request and is used up, so this fault is the first that fits.
  await app.control("POST", "faults", { path: LOCALE, drop: true });
  await expect(app.send(LOCALE)).rejects.toThrow(DroppedConnection);
});

test("an endless fault lasts until the reset", async () => {
  // Zero is turned into an infinite count, which never runs down.
  await app.control("POST", "faults", { path: LOCALE, status: 500, times: 0 });
  for (const _ of [1, 2, 3]) expect((await app.send(LOCALE)).status).toBe(500);
  await app.control("POST", "reset");
  expect((await app.send(LOCALE)).status).toBe(200);
});

test("lists what it received, with parsed bodies, but not the controls", async () => {
  await app.register();
  await app.send("/services/analytics/event?a=1", { method: "POST", body: '{"name":"home"}' });
  await app.control("POST", "faults", { path: "/nowhere" });
  const { body } = await app.control("GET", "requests");
  // Extra keys are allowed in the entries, but the length of the array must match, so a listed
  // control request would fail this.
  expect(body).toMatchObject([
    { method: "POST", path: "/api/index/init", body: { name: "Vemo App" } },
    {
      path: "/services/analytics/event",
      query: { a: "1" },
      headers: { language: "vi" },
      body: { name: "home" },
    },
  ]);
  await app.control("DELETE", "requests");
  expect((await app.control("GET", "requests")).body).toEqual([]);
});

test("a changed configuration is answered until the reset", async () => {
  await app.control("PATCH", "config", { maintain: 1 });
  await app.register();
  expect((await app.get("index/appInit")).body.message.maintain).toBe(1);
  await app.control("POST", "reset");
  // The reset also forgets the registration, so the same call is refused until the app registers
  // again.
  expect((await app.get("index/appInit")).body.status).toBe("error");
  await app.register();
  expect((await app.get("index/appInit")).body.message.maintain).toBe(0);
});
