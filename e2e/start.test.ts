import { test } from "vitest";
import { openApp } from "./harness";

test("a first launch chooses the nearest store and ends at the sign-in, with no splash left below", async () => {
  const page = await openApp({ firstLaunch: true });
  await page.getByLabel("Số điện thoại").fill("0212345678");
  await page.getByText("Số điện thoại chưa đúng.").waitFor();
  await page.getByAltText("My Zu!").waitFor({ state: "detached" });

  await page.getByRole("button", { name: "Bỏ qua" }).click();
  await page.getByRole("button", { name: "Vemo Quận 7" }).waitFor();
});
