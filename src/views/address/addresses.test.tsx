/*
 * Runs the address book and the region picker in a real page against the sandbox, whose answers
 * are made to fail or get lost on the way. Each test starts the app, opens a flow without awaiting
 * it, works the dialogs by their visible texts, and awaits the flow's promise at the end. What the
 * list shows is checked on the way; the two address book tests also read AddressProvider
 * afterwards.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { chooseRegion } from "./AddressPicker";
import { onPickAddress } from "./onPickAddress";

/**
 * The exact match matters: "Thêm địa chỉ" is also the beginning of "Thêm địa chỉ giao hàng".
 */
const button = (name: string) => page.getByRole("button", { name, exact: true });
/** The address that is marked in the list. */
const marked = page.getByRole("dialog").getByRole("button", { pressed: true });

/**
 * Takes a place counted from 0 and goes through the confirmation too. The button that confirms has
 * the same name as those in the list, hence last() once the question is visible.
 */
async function remove(place: number): Promise<void> {
  await button("Xóa").nth(place).click();
  await expect.element(page.getByText("Quý khách có muốn xóa địa chỉ này?")).toBeVisible();
  await button("Xóa").last().click();
}

test("the marks in the address book follow what the back end has taken", async () => {
  await startApp({ member: "0912345678", store: 1 });
  await openPage("/home");
  const closed = onPickAddress();
  await expect.element(marked).toHaveTextContent("Địa chỉ 1");
  await button("Thay đổi").nth(1).click();
  await page.getByRole("textbox", { name: /Số nhà/ }).fill("36 Xuân Thủy");
  // The switch makes the second address the default, so after the update both the mark and the one
  // "Mặc định" label are expected there.
  await page.getByRole("switch").click();
  await button("Cập nhật").click();
  await expect.element(marked).toHaveTextContent("Địa chỉ 2Mặc định");
  expect(page.getByText("Mặc định", { exact: true }).elements()).toHaveLength(1);

  await button("Địa chỉ 1").click();
  // The failure hits one request only: the first removal leaves the mark where it was, and the
  // same removal goes through when it is repeated below.
  await sandbox.fail({ path: "/api/loyalty/remove-address", status: 500 });
  await remove(0);
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
  await expect.element(marked).toHaveTextContent("Địa chỉ 1");
  await remove(0);
  // With the first address gone the second moves up, so "Địa chỉ 1" now carries the default label.
  // The street checked at the end proves that it is the edited one.
  await expect.element(marked).toHaveTextContent("Địa chỉ 1Mặc định");
  await button("Xác nhận").click();
  await closed;
  expect(read(AddressProvider).currentAddress?.street).toBe("36 Xuân Thủy");
});

test("an address whose answer got lost isn't in the book twice", async () => {
  await startApp({ member: "0912345678", store: 1 });
  await openPage("/home");
  const closed = onPickAddress();
  await button("Thêm địa chỉ giao hàng").click();
  // The index of each entry is also the place of its combobox: 0 province, 1 district, 2 ward. The
  // order counts, as each level is picked within the one before.
  for (const [field, region] of ["Thành phố Hà Nội", "Quận Long Biên", "Phường Bồ Đề"].entries()) {
    await page.getByRole("combobox").nth(field).click();
    await button(region).click();
  }
  await page.getByRole("textbox", { name: /Số nhà/ }).fill("99 Ngọc Lâm");
  // Here the request arrives and only its answer is lost, unlike a status of 500. The new address
  // must still show up, once, as the third.
  await sandbox.fail({ path: "/api/loyalty/store-address", drop: "answer" });
  await button("Thêm địa chỉ").click();
  await expect.element(marked).toHaveTextContent("Địa chỉ 3");

  await sandbox.fail({ path: "/api/loyalty/remove-address", drop: "answer" });
  await remove(2);
  await expect.element(marked).toHaveTextContent("Địa chỉ 1");
  await button("Xác nhận").click();
  await closed;
  // Two addresses at first, one added and one removed, make two, although both answers were lost.
  expect(read(AddressProvider).listAddress.data).toHaveLength(2);
});

test("a search for a region that fails isn't told as one that found nothing", async () => {
  await startApp();
  await openPage("/home");
  const chosen = chooseRegion({ level: "province", parent: "" });
  await expect.element(button("Tỉnh Thừa Thiên Huế")).toBeVisible();
  const search = page.getByRole("dialog").getByRole("searchbox");
  await search.fill("xyz");
  await expect.element(page.getByText("Chưa có dữ liệu")).toBeVisible();
  // The same search box now meets an error, and has to offer a retry in place of the text for an
  // empty result.
  await sandbox.fail({ path: "/api/address", status: 500 });
  await search.fill("huế");
  await page.getByRole("button", { name: /Chạm để thử lại/ }).click();
  await button("Tỉnh Thừa Thiên Huế").click();
  expect(await chosen).toMatchObject({ name: "Thừa Thiên Huế" });
});
