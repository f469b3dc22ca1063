/*
 * Checks that paging goes by what the back end sent and not by what is left to show.
 */
import { expect, test, vi } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ECMLoadMoreProduct } from "./ECMLoadMoreProduct";

vi.stubGlobal("reportError", vi.fn());

test("a full page is followed by another, whatever of it can't be shown", async () => {
  await startApp();
  // Of the 15 sent, one has the price 0 and one has no barcode, which leaves 13. Those 13 must not
  // be taken for a short last page.
  const sent = Array.from({ length: 15 }, (_, i) => ({ id: i, barcode: `${i}`, price: 1000 }));
  const products = [{ ...sent[0], price: 0 }, { ...sent[1], barcode: null }, ...sent.slice(2)];
  await sandbox.fail({ path: "/api/order2/listProduct", body: { status: "success", products } });

  // Without a search there are no fallbacks, so two loads make exactly two requests.
  const source = new ECMLoadMoreProduct();
  await source.loadData();
  expect([source.items.length, source.hasMore]).toEqual([13, true]);
  await source.loadData();
  expect(source.items.length).toBeGreaterThan(13);
  // The back end reads a number there also where no gift voucher is meant.
  const asked = (await sandbox.requests()).filter(({ path }) => path === "/api/order2/listProduct");
  expect(asked.map(({ body }) => body)).toMatchObject([{ pmh_id: 0 }, { pmh_id: 0 }]);
});
