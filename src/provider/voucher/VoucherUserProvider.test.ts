/*
 * Feeds the voucher lists with prepared answers and checks what is kept, when paging ends and what
 * was asked for. The paged sources filter their vouchers and stop at a page that leaves none,
 * while `fetchAllVoucher` keeps them all and gives up as a whole when one page fails. The last
 * test turns to the voucher service, which has paths of its own.
 */
import { beforeEach, expect, test } from "vitest";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { VoucherHotProvider } from "./VoucherHotProvider";
import { VoucherUserProvider } from "./VoucherUserProvider";

beforeEach(() => startApp({ member: "0912345678" }));

const offered = { type: 1, disabled: 0 };
/**
 * Each entry differs from the first in what decides about it. A missing `disabled` (3) counts
 * against a voucher, a missing `display` (1) doesn't. Number 5 is hidden but saved, so the saved
 * list keeps it, unlike 4. Number 6 has the status without a code and stays; 7 has both and drops
 * out of the saved list only.
 */
const list = [
  { ...offered, id: 1 },
  { ...offered, id: 2, disabled: 1 },
  { type: 1, id: 3 },
  { ...offered, id: 4, display: 0 },
  { ...offered, id: 5, display: "0", saved: 1 },
  { ...offered, id: 6, status_vll_code: 2 },
  { ...offered, id: 7, status_vll_code: 2, vll_code: "8938500100104" },
];

test.each([
  ["allVoucherSource", "list-voucher", [1, 4, 5, 6, 7]],
  ["savedVoucherSource", "list-voucher-by-customer", [1, 5, 6]],
] as const)("%s leaves out what can't be used", async (source, path, ids) => {
  const vouchers = new VoucherUserProvider()[source];
  const answer = (list: object[]) => ({ status: "success", list, pagination: { total_pages: 3 } });
  await sandbox.fail({ path: `/api/voucher/${path}`, body: answer(list) });
  // The second page holds just the disabled voucher, so nothing is added and paging ends at 2 of
  // 3.
  await sandbox.fail({ path: `/api/voucher/${path}`, body: answer([list[1]]) });
  await vouchers.refresh();
  expect(vouchers.items.map(({ id }) => id)).toEqual(ids);
  expect(vouchers.hasMore).toBe(true);
  await vouchers.loadData();
  expect(vouchers.items).toHaveLength(ids.length);
  // A page without any is taken for the last.
  expect(vouchers.hasMore).toBe(false);
  const asked = await sandbox.requests(`/api/voucher/${path}`);
  expect(asked.map(({ body }) => body)).toMatchObject([{ page: 1, limit: 50 }, { page: 2 }]);
});

// The disabled voucher 2 is kept here. The empty third page ends the search, though 9 pages are
// announced.
test.each([
  ["all pages", [[list[0]], [list[1]], []], [1, 2]],
  ["a page that can't be had", [[list[0]], undefined], undefined],
])("who looks for one voucher looks at %s", async (_, pages, ids) => {
  const path = "/api/voucher/list-voucher";
  for (const list of pages) {
    const body = { status: "success", list, pagination: { total_pages: 9 } };
    await sandbox.fail({ path, ...(list ? { body } : { status: 500 }) });
  }
  const vouchers = await VoucherRepository.fetchAllVoucher(false);
  expect(vouchers?.map(({ id }) => id)).toEqual(ids);
  // No page is asked for after the empty or the failed one.
  expect(await sandbox.requests(path)).toHaveLength(pages.length);
});

test("the voucher service tells what becomes of the member's vouchers, and which are new", async () => {
  const voucher = { campaign: 7, startAt: "2026-01-01", endAt: "2026-02-01", title: "10%" };
  const body = { status: "success", data: { used: [voucher] } };
  await sandbox.fail({ path: "/voucher-service/voucher/user/all", body });
  const groups = await new VoucherUserProvider().serviceVouchers.get();
  // Groups that the answer lacks come out as empty lists.
  expect(groups).toMatchObject({ unuse: [], used: [voucher], expire: [] });

  const { hotVouchers } = new VoucherHotProvider();
  expect(await hotVouchers.get()).not.toEqual([]);
  const [{ query }] = await sandbox.requests("/voucher-service/voucher/hot");
  expect(query).toEqual({ lang: "vi" });
});
