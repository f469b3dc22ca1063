/*
 * Runs tellRefusedOrder in the started app with each shape that a refusal's message can take here,
 * and looks for the exact words on the page.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { tellRefusedOrder } from "./tellRefusedOrder";

const CHECK = "Vui lòng kiểm tra lại giỏ hàng.";

// In the mixed list the valid entry adds no words. An object without a known flag leaves just the
// closing sentence, and undefined gives the general error.
test.each([
  ["unexpected_error_voucher_list", "Phiếu ưu đãi đã thay đổi. Vui lòng kiểm tra lại đơn hàng."],
  ["unexpected_error_gift_price", `Giá quà tặng kèm đã thay đổi. ${CHECK}`],
  [
    [
      { isValid: true, message: "x" },
      { isValid: false, message: "Outlet Not Allowed" },
    ],
    "Cửa hàng này không áp dụng phiếu ưu đãi đã chọn.",
  ],
  [
    [{ isValid: false, message: "unexpected_error_wrong_price_calculation" }],
    `Giá sản phẩm đã thay đổi. ${CHECK}`,
  ],
  [{ is_price_change: true, is_expired: false }, `Giá Giờ vàng đã thay đổi. ${CHECK}`],
  [{}, CHECK],
  [undefined, "Đã có lỗi xảy ra. Vui lòng thử lại sau."],
])("an order that is refused with %j says why", async (message, seen) => {
  await startApp({ member: "0912345678", store: 1 });
  await openPage("/cart");
  // Not awaited, as the assertion below keeps looking until the words show up.
  void tellRefusedOrder(message);
  await expect.element(page.getByText(seen, { exact: true })).toBeVisible();
});
