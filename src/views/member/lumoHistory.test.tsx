/*
 * Loads the points history in a started app whose first request fails, retries it by the button,
 * and reads the rows by position.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

test("each movement of points shows what was on the card then, the latest first", async () => {
  await startApp({ member: "0912345678" });
  await sandbox.fail({ path: "/api/lumo/history", status: 500 });
  await openPage("/account-lumo_history");
  await page.getByRole("button", { name: /Chạm để thử lại/ }).click();
  const rows = page.getByRole("listitem");
  // A row's balance includes its own movement: 1,945 points in the row below and 405 more give
  // 2,350.
  await expect.element(rows.nth(0)).toHaveTextContent(/Zu! Long Biên \+405 điểm.*2,350 điểm/);
  await expect.element(rows.nth(1)).toHaveTextContent(/Trò chơi \+50 điểm.*1,945 điểm/);
  await expect.element(rows.nth(3)).toHaveTextContent(/-500 điểm.*1,719 điểm/);
});
