/*
 * Follows the card history through two providers and a sign-out: the first loads and stores it,
 * the second has to show the stored copy while the balance fails, and the sign-out has to remove
 * it.
 */
import { expect, test } from "vitest";
import { stored } from "~/platform/__mocks__/preferences";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { signOut } from "../sign-in/signOut";
import { GetLumoPointProvider } from "./GetLumoPointProvider";

test("the next run shows the history at once, which is kept encrypted until the member signs out", async () => {
  await startApp({ member: "0912345678" });
  // The history is stored under an unreadable name, so it can only be found as the entry that
  // wasn't there before.
  const before = new Set(stored.keys());
  const history = await new GetLumoPointProvider().movements.get();
  // The latest movement carries the card's present balance; the one before it gets 2350 - 405 =
  // 1945.
  expect(history?.[0]).toMatchObject({ storeName: "Zu! Long Biên", points: 405, balance: 2_350 });
  const findKept = () => [...stored].find(([name]) => !before.has(name));
  await expect.poll(findKept).toBeDefined();
  const [name, value] = findKept() ?? [];
  expect(`${name} ${value}`).not.toMatch(/history|Long Biên/);

  await sandbox.fail({ path: "/api/card/getLumoPoint", status: 500 });
  const next = new GetLumoPointProvider().movements;
  await next.get();
  // Without a balance the load yields undefined, so this data can only be the kept copy.
  await expect.poll(() => next.data).toEqual(history);

  await signOut();
  await expect.poll(() => stored.has(`${name}`)).toBe(false);
});
