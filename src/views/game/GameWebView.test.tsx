/*
 * Runs the game view in a real browser against the sandbox. `play` signs a member in, takes the
 * first game that the provider knows, may make its address fail or answer late, and gives the
 * locator of the frame. The tests then watch which way out is offered: the back button while the
 * game hasn't come up, the cross once it has loaded but not yet spoken, and neither after its
 * first accepted message.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { PATIENCE } from "~/core/http";
import { read } from "~/core/read";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { connect } from "~/testing/connect";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const back = () => page.getByRole("button", { name: "Quay lại" });
const cross = () => page.getByRole("button", { name: "Đóng" });

/** Opens a game, which may fail or be late, and gives the frame that it stands in. */
async function play(failure?: { status?: number; delay?: number }) {
  await startApp({ member: "0912345678" });
  const [game] = (await read(GameZoneProvider).games.get()) ?? [];
  // This has to stand before the push, as the view asks for the address at once. The path alone is
  // given because the view adds a query of its own.
  if (failure) await sandbox.fail({ path: new URL(game.address).pathname, ...failure });
  await openPage("/set-translate");
  void navigator.push("/game-web-view", { game });
  const frame = page.getByTitle(game.title);
  await expect.element(frame).toBeVisible();
  return frame;
}

test("a game that doesn't load can be left, though not by accident", async () => {
  const frame = await play({ status: 500 });
  // The server's error page loads like any other, so the view takes the game as running and shows
  // the cross.
  await cross().click();
  await page.getByRole("button", { name: "Không" }).click();
  await expect.element(frame).toBeVisible();
  // The back button of the phone goes through the same question as the cross, by way of
  // `useLeave`.
  navigator.back();
  await page.getByRole("button", { name: "Đồng ý" }).click();
  await expect.element(frame).not.toBeInTheDocument();
});

test("a game that runs has no cross over it, and leads to what the member has won", async () => {
  const frame = await play();
  await expect.element(cross()).toBeVisible();
  // An element counts once the game has taken `hidden` off it, so the polls below wait for the
  // game's own steps.
  const inGame = (id: string) =>
    (frame.element() as HTMLIFrameElement).contentDocument?.querySelector<HTMLElement>(
      `#${id}:not([hidden])`,
    );
  await expect.poll(() => inGame("spin")).toBeTruthy();
  inGame("spin")?.click();
  await expect.element(cross()).not.toBeInTheDocument();
  await expect.poll(() => inGame("use")).toBeTruthy();
  inGame("use")?.click();
  await expect.element(page.getByRole("heading", { name: "Phiếu gia đình 70,000đ", level: 2 })).toBeVisible();
});

test("a game shows the way out until it has come up", async () => {
  const frame = await play({ delay: 10_000 });
  // Nothing has loaded within these 10 seconds, so the view closes without asking.
  await back().click();
  await expect.element(frame).not.toBeInTheDocument();
});

test("a game that doesn't end loading can be asked for again", async () => {
  // Taken before the spy is set, so that the replacement calls the true timer and not itself.
  const { setTimeout } = window;
  const soon = vi.spyOn(window, "setTimeout");
  // Just a wait of exactly `PATIENCE` shrinks to 100 ms; other timers keep their time.
  const sooner = (task: () => void, time?: number) => setTimeout(task, time === PATIENCE ? 100 : time);
  soon.mockImplementation(sooner as typeof setTimeout);
  onTestFinished(() => soon.mockRestore());
  await play({ delay: 60_000 });
  await page.getByRole("button", { name: /Chạm để thử lại/ }).click();
  await expect.element(back()).not.toBeInTheDocument();
});

test("a game that is played before all of it is there has come up, and one that hasn't begun to come hasn't", async () => {
  const frame = await play({ delay: 10_000 });
  const element = frame.element() as HTMLIFrameElement;
  element.focus();
  // The frame has the focus and the window loses it, as when the member taps into the game. The
  // frame's document can still be read here, so this doesn't count as come up.
  dispatchEvent(new Event("blur"));
  await expect.element(back()).toBeVisible();

  // What comes from elsewhere can't be looked into.
  vi.spyOn(element, "contentDocument", "get").mockReturnValue(null);
  dispatchEvent(new Event("blur"));
  await expect.element(back()).not.toBeInTheDocument();
});

test("a page to which a game leads can't command the app", async () => {
  const frame = await play();
  await expect.element(back()).not.toBeInTheDocument();
  const { contentWindow: source } = frame.element() as HTMLIFrameElement;
  // Both messages name the game's frame as their source, so the origin alone decides. With
  // `data=0` an accepted one closes the game instead of leading on.
  const tell = (origin: string) =>
    dispatchEvent(new MessageEvent("message", { source, origin, data: "action=voucher&data=0" }));
  tell("https://game.test");
  await expect.element(frame).toBeVisible();
  tell(location.origin);
  await expect.element(frame).not.toBeInTheDocument();
});

test("a game goes on where it was after a gap in the connection", async () => {
  const frame = await play();
  const game = () => (frame.element() as HTMLIFrameElement).contentDocument;
  await expect.poll(() => game()?.querySelector("#prize")).toBeTruthy();
  await expect.poll(() => game()?.readyState).toBe("complete");
  // This text lives in the loaded document alone, so a reload would lose it. That is why the
  // document has to be complete first.
  game()?.body.append("Đã trúng");
  await connect("Offline");
  await expect.element(page.getByText(/Không có kết nối mạng/)).toBeVisible();
  // Hidden, but still in the page: a frame taken out of the document would lose its state.
  await expect.element(frame).not.toBeVisible();
  await connect("WiFi");
  await expect.element(frame).toBeVisible();
  expect(game()?.body.textContent).toContain("Đã trúng");
});
