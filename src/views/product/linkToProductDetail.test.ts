/*
 * Checks which product a flash sale link opens when several schemes hold the same barcode, and
 * what is said when there is none. Navigation and messages are replaced by one shared mock, so its
 * calls show where a link led.
 */
import { expect, test, vi } from "vitest";

/**
 * vi.mock is moved above the imports, so its factory can only use a variable that vi.hoisted has
 * created before them.
 */
const { led } = vi.hoisted(() => ({ led: vi.fn() }));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar: led } }));

import { JsonReader } from "~/core/JsonReader";
import { readFlashSaleSlider } from "~/model/flash-sale/FlashSaleSlider";
import { FlashSaleSliderRepository } from "~/repository/flash-sale/FlashSaleSliderRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { linkToProductDetail } from "./linkToProductDetail";

vi.spyOn(navigator, "push").mockImplementation(led);
const load = vi.spyOn(FlashSaleSliderRepository, "fetchListFlashSaleSlider").mockResolvedValue(undefined);

/**
 * The barcode is the last digit of the id: 11, 21, 31 and 41 all share barcode "1" yet can be told
 * apart by id.
 */
const slot = (...ids: number[]) => ({
  id: 1,
  type: 1,
  countdow: 60,
  listproduct: ids.map(id => ({ id, barcode: `${id % 10}` })),
});

test("a product on flash sale is looked for in all places, of which the last one counts", async () => {
  const follow = async (barcode: string) => {
    led.mockClear();
    await linkToProductDetail(barcode, { forFlashSale: true });
    return led.mock.calls;
  };
  expect(await follow("1")).toEqual([["some_thing_wrong"]]);

  const list_slider = { home: [slot(11, 21), slot(2)], promotion: [slot(31, 41)], order_online: [slot(3)] };
  load.mockResolvedValue(readFlashSaleSlider(new JsonReader({ list_slider })));
  // Schemes count from the last, but products within one from the first: the promotion slot holds
  // 31 and 41, so 31 is opened.
  expect(await follow("1")).toEqual([
    ["/ecm-product-detail", expect.objectContaining({ product: expect.objectContaining({ id: 31 }) })],
  ]);
  expect(await follow("2")).toEqual([
    ["/ecm-product-detail", expect.objectContaining({ product: expect.objectContaining({ id: 2 }) })],
  ]);
  expect(await follow("4")).toEqual([["error_products_not_found"]]);
  // Four links, two loads: the first got undefined and was tried again, the second was kept for
  // the remaining links.
  expect(load).toHaveBeenCalledTimes(2);
});
