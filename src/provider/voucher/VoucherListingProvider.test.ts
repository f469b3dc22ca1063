/*
 * Lets the provider load its listing in a started app and changes what the back end answers to the
 * campaign search. One test follows a choice from a failed search over a repeated one to its
 * removal; the other gives both lists the same two vouchers, one of them ended.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { VoucherListingProvider } from "./VoucherListingProvider";

test("a filter narrows the vouchers for points, and leaves the free ones alone", async () => {
  await startApp({ member: "0912345678" });
  const provider = new VoucherListingProvider();
  await provider.listing.get();
  const [all, free] = [provider.pointVouchers, provider.brandVouchers];

  await sandbox.fail({ path: "/api/loyalty/campaign/search", status: 500 });
  provider.updateSelectedFilter({ range: ["0-20.000", "Above 100.000"], sort: "NearestEnd" });
  await expect.poll(() => provider.pointListing.status).toBe("error");
  expect(provider.pointVouchers).toEqual([]);
  // With no brand chosen the getter hands out the array of `listing` itself, so identity shows
  // that the failed search left that listing alone.
  expect(provider.brandVouchers).toBe(free);

  await provider.pointListing.load();
  const prices = provider.pointVouchers.map(({ quillPoint }) => quillPoint);
  expect(prices.length).toBeGreaterThan(0);
  // The bounds themselves belong to the ranges: 20,000 and 100,000 may appear, 50,000 may not.
  expect(prices.filter(price => price > 20_000 && price < 100_000)).toEqual([]);
  const ranges = [{ min: 0, max: 20_000 }, { min: 100_000 }];
  expect((await sandbox.requests("/api/loyalty/campaign/search")).at(-1)?.body).toMatchObject({ ranges });

  // A choice without any truthy value leads `pointListing` back to `listing`, which still holds
  // its data, so nothing has to be awaited.
  provider.updateSelectedFilter({});
  expect(provider.pointVouchers).toEqual(all);
});

test("a voucher whose time is over isn't offered any more", async () => {
  const vouchers = [
    { campaignId: 1, endDate: "2020-12-31 23:59:59" },
    { campaignId: 2, endDate: "2999-12-31 23:59:59" },
  ];
  const data = { collectVouchers: { brands: { data: vouchers } }, pointVouchers: vouchers };
  const message = { data, brands: { collectionBrands: [] }, succeeded: true, error: null };
  await startApp({ member: "0912345678" });
  await sandbox.fail({ path: "/api/loyalty/campaign/search", body: { status: "success", message } });
  const provider = new VoucherListingProvider();
  await provider.listing.get();
  for (const offered of [provider.brandVouchers, provider.pointVouchers])
    expect(offered.map(({ campaignId }) => campaignId)).toEqual([2]);
});
