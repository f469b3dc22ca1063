/*
 * Checks the hearts and the list of favorites against the sandbox's back end: taps that show
 * before they are confirmed, hearts that return after a failed load, and a list that changes while
 * it is only partly loaded.
 */
import { expect, test, vi } from "vitest";
import { onResume } from "~/platform/app";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";
import { connect } from "~/testing/connect";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { FavoriteProvider } from "./FavoriteProvider";
import { LoadMoreFavoriteProduct } from "./LoadMoreFavoriteProduct";

const barcodesOf = (products: { barcode: string }[] = []) => products.map(({ barcode }) => barcode);

test("a heart shows its tap at once, sends it once, and takes it back when it is refused", async () => {
  await startApp({ member: "0912345678" });
  const favorites = new FavoriteProvider();
  const [apples] = barcodesOf((await ECMCategoryRepository.fetchProductList({}, 1))?.products);
  await sandbox.fail({ path: "/api/favorite-product/add", delay: 50, status: 500 });

  // Both taps come before the delayed answer. The second must neither hide the heart nor send a
  // removal while the first is under way.
  const taps = [favorites.addToFavoriteList(apples), favorites.removeFromFavoriteList(apples)];
  expect(favorites.isInFavoriteList(apples)).toBe(true);
  await Promise.all(taps);
  expect(favorites.isInFavoriteList(apples)).toBe(false);
  expect(await sandbox.requests("/api/favorite-product/add")).toHaveLength(1);
  expect(await sandbox.requests("/api/favorite-product/remove")).toHaveLength(0);
});

test("a heart that the back end calls a success stays, whatever the HTTP status", async () => {
  await startApp({ member: "0912345678" });
  const favorites = new FavoriteProvider();
  const [apples] = barcodesOf((await ECMCategoryRepository.fetchProductList({}, 1))?.products);
  await sandbox.fail({ path: "/api/favorite-product/add", status: 500, body: { status: "success" } });
  await favorites.addToFavoriteList(apples);
  expect(favorites.isInFavoriteList(apples)).toBe(true);
});

// Each row's function runs only after the first load has failed. The second calls what was last
// given to the mocked `onResume`, as if the app came back to the front.
test.each([
  ["the connection", () => connect("Offline").then(() => connect("WiFi"))],
  ["the shopper", async () => vi.mocked(onResume).mock.lastCall?.[0]()],
])("hearts that couldn't be had show when %s is back", async (_, comeBack) => {
  await startApp({ member: "0912345678" });
  const [apples] = barcodesOf((await ECMCategoryRepository.fetchProductList({}, 1))?.products);
  // Marked in the back end before the provider exists, so its heart can only come from a loaded
  // list.
  await FavoriteRepository.addProductToFavoriteList(apples);
  await sandbox.fail({ path: "/api/favorite-product/list-favorite-product", status: 500 });
  const favorites = new FavoriteProvider();
  await expect.poll(() => favorites.favoriteProducts.status).toBe("failed");
  await comeBack();
  await expect.poll(() => favorites.isInFavoriteList(apples)).toBe(true);
});

test("a list that isn't whole yet leaves none out after some were removed", async () => {
  await startApp({ member: "0912345678" });
  const marked = barcodesOf((await ECMCategoryRepository.fetchProductList({}, 1))?.products);
  for (const barcode of marked) await FavoriteRepository.addProductToFavoriteList(barcode);
  const source = new LoadMoreFavoriteProduct();
  // Taken before the spy replaces it. The first call loads for real, the second gives nothing, and
  // later ones reach the real function again.
  const { loadFavoriteProducts } = FavoriteRepository;
  const load = vi.spyOn(FavoriteRepository, "loadFavoriteProducts");
  load.mockImplementationOnce(loadFavoriteProducts).mockResolvedValueOnce(undefined);
  await source.loadData();
  await expect.poll(() => source.status).toBe("failed");
  expect(source.items).toHaveLength(10);

  const last = marked.at(-1) as string;
  await FavoriteRepository.removeProductFromFavoriteList(last);
  source.remove(last);
  // The newest stands first, so removing it moves the others up by one: the eleventh becomes the
  // tenth. Going on with the second page of ten would leave that one out.
  await expect.poll(() => barcodesOf(source.items)).toEqual(marked.slice(0, -1).reverse());

  // The hearts don't wait for somebody who looks at the list.
  const favorites = new FavoriteProvider();
  // The first one marked stands last in the list, so its heart shows only once everything before
  // it has been loaded.
  await expect.poll(() => favorites.isInFavoriteList(marked[0])).toBe(true);
});
