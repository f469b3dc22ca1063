/*
 * Plays a video of the news page in a real browser, through a failed load, a retry and the sound
 * switch, until its article opens.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const VIDEO = "/pictures/video/rice-cooker.mp4";
const play = page.getByRole("button", { name: "Phát video" });
const pause = page.getByRole("button", { name: "Tạm dừng video" });

test("a video among the news begins without its sound, and stops where its article opens", async () => {
  await startApp({ store: 1 });
  await openPage("/newsfeed");
  // The failed load puts the error message where the play button was, so the next tap is on that
  // message.
  await sandbox.fail({ path: VIDEO, status: 404 });
  await play.click();
  await page.getByText("Không tải được dữ liệu").click();
  await expect.element(pause).toBeVisible();
  // Kept from here on, so that the last check asks the same element after the article covers it.
  const video = document.querySelector("video");
  expect(video?.muted).toBe(true);
  await page.getByRole("button", { name: "Âm thanh" }).click();
  expect(video?.muted).toBe(false);
  await page.getByRole("button", { name: /Nồi cơm điện nấu được/ }).click();
  await expect.poll(() => video?.paused).toBe(true);
});
