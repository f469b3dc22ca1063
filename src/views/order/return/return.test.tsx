/*
 * Walks through the return form in one go, against a sandbox that records the requests it gets.
 * The steps build on each other: first a form without a store, then a refused order, then an
 * unknown error, and at last a request that is accepted. What was typed and chosen stays in the
 * form between the tries, so only the order number is changed before the last one.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { choosePhotos } from "~/testing/choosePhotos";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";

const REQUEST = "/api/order/request-returning";
const button = (name: string) => page.getByRole("button", { name, exact: true });

test("goods are returned with every photo, and only from a complete form", async () => {
  await startApp({ member: "0912345678", store: 1 });
  // The form reads this id when it opens, so it has to be cleared before the page is opened.
  // Otherwise the store field could start filled in, and the first check would fail.
  read(ChooseStoreProvider).returnRequestStoreId = undefined;
  await openPage("/exchange-and-return-request");
  await page.getByLabelText("Số điện thoại").fill("0912345678");
  await page.getByLabelText("Tiêu đề").fill("Đổi sữa");
  await page.getByLabelText("Nội dung").fill("Hộp bị móp");
  await page.getByLabelText("Mã đơn hàng").fill("700226");
  await button("Gửi yêu cầu").click();
  await expect.element(page.getByRole("alert")).toHaveTextContent("Chọn cửa hàng đã mua");
  // The message alone doesn't prove that nothing was sent, so the recorded requests are checked
  // too.
  expect(await sandbox.requests(REQUEST)).toEqual([]);

  await page.getByRole("combobox").click();
  await page
    .getByRole("button", { name: /Long Biên/ })
    .first()
    .click();
  await button("Chọn cửa hàng này").click();
  await choosePhotos(page.getByRole("button", { name: /Thêm ảnh/ }), 2);
  await expect.element(button("Xóa")).toBeVisible();
  // This order is refused for a reason that has words of its own. The next try gets a code without
  // any, and the general message has to appear instead.
  await button("Gửi yêu cầu").click();
  // It is still on its way.
  await expect.element(page.getByText("Đơn hàng này không thể đổi trả.")).toBeVisible();
  await sandbox.fail({ path: REQUEST, body: { status: "error", message: "error_order_too_old" } });
  await button("Gửi yêu cầu").click();
  await expect.element(page.getByText("Đã có lỗi xảy ra. Vui lòng thử lại sau.")).toBeVisible();
  await page.getByLabelText("Mã đơn hàng").fill("700184");
  await button("Gửi yêu cầu").click();
  await expect.element(page.getByText("Đã gửi yêu cầu")).toBeVisible();
  // The refused tries are recorded as well, so the last request is the one that was accepted.
  const sent = (await sandbox.requests(REQUEST)).at(-1)?.body;
  expect(sent).toMatchObject({ phone: "0912345678", title: "Đổi sữa", storeId: "1", orderId: "700184" });
  // Two photos were chosen, and the recorded body shows the second under this name. The size
  // depends on the test picture, so any number will do.
  expect(sent).toHaveProperty("image[]", {
    name: "photo-2.jpg",
    type: "image/jpeg",
    size: expect.any(Number),
  });
});
