import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";

const tab = (name: string) => page.getByRole("tab", { name });
const add = page.getByRole("button", { name: "Thêm vào giỏ" });

test("a flash sale sells only while its time slot runs", async () => {
  await startApp({ store: 1 });
  const flashSaleItem = await FlashSaleRepository.findFlashSale(41);
  if (!flashSaleItem) throw new Error("no flash sale");
  const [running, next] = flashSaleItem.slots;
  await openPage("/flash_sale_detail_view", { flashSaleItem, flashSaleSliderId: next.id });
  await expect.element(tab("Sắp diễn ra")).toHaveAttribute("aria-selected", "true");
  // What it will cost is still a secret.
  await expect.element(page.getByText(/^\dx+(,xxx)?đ$/).first()).toBeVisible();
  expect(add.elements()).toEqual([]);

  await tab("Đang diễn ra").click();
  await expect.element(add.first()).toBeVisible();
  read(FlashSaleProvider).endedSchemes.add(running.id);
  await add.first().click();
  await expect.element(page.getByText("Giờ vàng đã kết thúc")).toBeVisible();
  expect(read(ECMProvider).cartProducts).toEqual([]);
});
