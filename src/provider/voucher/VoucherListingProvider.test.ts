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
  expect(provider.brandVouchers).toBe(free);

  await provider.pointListing.load();
  const prices = provider.pointVouchers.map(({ quillPoint }) => quillPoint);
  expect(prices.length).toBeGreaterThan(0);
  expect(prices.filter(price => price > 20_000 && price < 100_000)).toEqual([]);
  const ranges = [{ min: 0, max: 20_000 }, { min: 100_000 }];
  expect((await sandbox.requests("/api/loyalty/campaign/search")).at(-1)?.body).toMatchObject({ ranges });

  provider.updateSelectedFilter({});
  expect(provider.pointVouchers).toEqual(all);
});
