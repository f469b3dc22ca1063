import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

test("a heart brings a product onto the list, and the list can let go of it", async () => {
  await startApp({ member: "0912345678" });
  await openPage("/home", { tab: 1 });
  const heart = page.getByRole("article").first().getByRole("button", { name: "Sản phẩm yêu thích" });
  await heart.click();
  await expect.element(heart).toHaveAttribute("aria-pressed", "true");

  void navigator.push("/favorite-product");
  await expect.element(page.getByRole("article").last()).toHaveTextContent("Táo Fuji");
  await page.getByRole("button", { name: "Chỉnh sửa" }).click();
  await sandbox.fail({ path: "/api/favorite-product/remove", delay: 6000 });
  await page.getByRole("button", { name: "Xóa" }).click();
  await expect.element(page.getByRole("button", { name: "Xóa" }), { timeout: 5000 }).not.toBeInTheDocument();
  await expect.element(page.getByText("Chưa có sản phẩm yêu thích")).toBeVisible();
  const asked = (await sandbox.requests("/api/favorite-product")).map(({ path }) => path.split("/").at(-1));
  expect(asked.filter(path => path !== "list-favorite-product")).toEqual(["add", "remove"]);
});
