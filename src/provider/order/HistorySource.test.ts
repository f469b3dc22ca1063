/*
 * Checks that a page of orders outlives three dropped requests and fails with the fourth.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { HistorySource } from "./HistorySource";

const HISTORY = "/api/order2/get-history";

test("a page is asked for four times before it fails", async () => {
  await startApp({ member: "0912345678" });
  const orders = new HistorySource({ status: "all", typeOrder: 0 });
  await sandbox.fail({ path: HISTORY, drop: true, times: 3 });
  expect(await orders.loadData()).toBe(true);

  // Clears what the first load has sent, so that the four requests counted below are the failing
  // load's alone.
  await sandbox.forgetRequests();
  await sandbox.fail({ path: HISTORY, drop: true, times: 0 });
  expect(await orders.loadData()).toBe(false);
  expect(await sandbox.requests(HISTORY)).toHaveLength(4);
});
