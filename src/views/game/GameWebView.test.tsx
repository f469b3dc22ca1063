import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { ConnectivityService, type ConnectivityStatus } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

/** Opens a game, which may fail to load, and gives the frame that it stands in. */
async function play({ fails = false } = {}) {
  await startApp({ member: "0912345678" });
  const [game] = (await read(GameZoneProvider).games.get()) ?? [];
  if (fails) await sandbox.fail({ path: new URL(game.address).pathname, status: 500 });
  await openPage("/set-translate");
  void navigator.push("/game-web-view", { game });
  const frame = page.getByTitle(game.title);
  await expect.element(frame).toBeVisible();
  return frame;
}

test("a game that doesn't load can be left, though not by accident", async () => {
  const frame = await play({ fails: true });
  navigator.back();
  await page.getByRole("button", { name: "Không" }).click();
  await expect.element(frame).toBeVisible();
  navigator.back();
  await page.getByRole("button", { name: "Đồng ý" }).click();
  await expect.element(frame).not.toBeInTheDocument();
});

test("a game goes on where it was after a gap in the connection", async () => {
  const frame = await play();
  const game = () => (frame.element() as HTMLIFrameElement).contentDocument;
  await expect.poll(() => game()?.querySelector("#prize")).toBeTruthy();
  await expect.poll(() => game()?.readyState).toBe("complete");
  game()?.body.append("Đã trúng");
  const connect = (status: ConnectivityStatus) =>
    runInAction(() => (read(ConnectivityService).status = status));
  connect("Offline");
  await expect.element(page.getByText(/Không có kết nối mạng/)).toBeVisible();
  await expect.element(frame).not.toBeVisible();
  connect("WiFi");
  await expect.element(frame).toBeVisible();
  expect(game()?.body.textContent).toContain("Đã trúng");
});
