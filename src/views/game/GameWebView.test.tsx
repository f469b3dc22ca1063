import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

test("a game that doesn't load can be left, though not by accident", async () => {
  await startApp({ member: "0912345678" });
  const [game] = (await read(GameZoneProvider).games.get()) ?? [];
  await sandbox.fail({ path: new URL(game.address).pathname, status: 500 });
  await openPage("/set-translate");
  void navigator.push("/game-web-view", { game });
  const frame = page.getByTitle(game.title);
  await expect.element(frame).toBeVisible();

  navigator.back();
  await page.getByRole("button", { name: "Không" }).click();
  await expect.element(frame).toBeVisible();
  navigator.back();
  await page.getByRole("button", { name: "Đồng ý" }).click();
  await expect.element(frame).not.toBeInTheDocument();
});
