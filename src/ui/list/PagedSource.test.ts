/*
 * Drives a paged source without any drawing, through a subclass whose loads stay open until the
 * test answers or fails them. This lets a test look at the state in between and finish overlapping
 * loads in an order of its choice. The requests are recorded as they are made, so their page
 * numbers show what was asked for, repeated or left out. Awaiting the promise of a load lets the
 * source take in the answer before the state is checked.
 */
import { runInAction } from "mobx";
import { expect, test } from "vitest";
import { Absences } from "~/core/Absences";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { type Page, PagedSource } from "./PagedSource";

interface Product {
  id: number;
}

/** Each load waits until the test answers it. */
class Products extends PagedSource<Product> {
  /**
   * Its index is the order of asking, not the page: after a retry, asked[1] may be page 1 again.
   */
  readonly asked: {
    pageIndex: number;
    answer: (ids: number[], hasMore?: boolean) => void;
    fail: () => void;
  }[] = [];

  protected loadPage(pageIndex: number): Promise<Page<Product>> {
    return new Promise((resolve, reject) => {
      const answer = (ids: number[], hasMore = true) => resolve({ items: ids.map(id => ({ id })), hasMore });
      this.asked.push({ pageIndex, answer, fail: () => reject(new Error("offline")) });
    });
  }

  get ids() {
    return this.items.map(({ id }) => id);
  }
}

test("grows page by page and tells how it stands", async () => {
  const products = new Products();
  // Nothing is loaded yet, but a source that never began assumes that there is more, so it isn't
  // "empty".
  expect(products.loadState).toBe("idle");

  const first = products.loadData();
  expect(products.loadState).toBe("loadingFirst");
  // A page that is on its way isn't asked for twice.
  void products.loadData();
  products.asked[0].answer([1, 2]);
  expect(await first).toBe(true);
  expect(products.loadState).toBe("idle");

  const second = products.loadData();
  expect(products.loadState).toBe("loadingMore");
  products.asked[1].answer([3], false);
  await second;
  expect(products.ids).toEqual([1, 2, 3]);
  expect(products.loadState).toBe("finished");
  // A second request for page 1 would show here: the call made during the first load only got the
  // promise of that load.
  expect(products.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2]);
});

test("a page that failed is asked for again, and what was there stays", async () => {
  const products = new Products();
  const first = products.loadData();
  products.asked[0].fail();
  expect(await first).toBe(false);
  expect(products.loadState).toBe("firstFailed");

  const again = products.loadData();
  products.asked[1].answer([1]);
  await again;
  const second = products.loadData();
  products.asked[2].fail();
  await second;
  expect(products.loadState).toBe("moreFailed");

  const retry = products.loadData();
  products.asked[3].answer([2]);
  await retry;
  expect(products.ids).toEqual([1, 2]);
  // A failure leaves the page index alone, so pages 1 and 2 are each asked for twice.
  expect(products.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 1, 2, 2]);
});

test("a refresh that fails leaves what was there, and the list goes on after it", async () => {
  const products = new Products();
  const first = products.loadData();
  products.asked[0].answer([1]);
  await first;
  const refresh = products.refreshInPlace();
  products.asked[1].fail();
  expect(await refresh).toBe(false);
  // Not "moreFailed": the older items still hold, and the end of the list may ask for page 2 as
  // before.
  expect([products.ids, products.loadState]).toEqual([[1], "idle"]);

  const second = products.loadData();
  products.asked[2].answer([2], false);
  await second;
  expect(products.ids).toEqual([1, 2]);
  // The failed refresh asked for page 1 but didn't reset the next page, so 2 follows.
  expect(products.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 1, 2]);
});

test("a refresh overtakes an older load, whose waiter gets the newer outcome", async () => {
  const products = new Products();
  const old = products.loadData();
  const refresh = products.refresh();
  products.asked[1].answer([9], false);
  await refresh;
  // The old load fails only after the refresh is done. Its end sees that another load has taken
  // its place and hands on that one's outcome, hence true below.
  products.asked[0].fail();
  expect(await old).toBe(true);
  expect(products.ids).toEqual([9]);
  expect(products.loadState).toBe("finished");
});

test.each([
  ["refresh", [], "loadingFirst"],
  ["refreshInPlace", [1], "idle"],
] as const)("%s: what is in sight until the new first page comes", async (refresh, ids, loadState) => {
  const products = new Products();
  const first = products.loadData();
  products.asked[0].answer([1]);
  await first;

  const again = products[refresh]();
  // Read while the new page 1 is still on its way; only refresh has emptied the list.
  expect([products.ids, products.loadState]).toEqual([ids, loadState]);
  products.asked[1].answer([], false);
  await again;
  expect(products.loadState).toBe("empty");
});

test("in another store the list begins anew, and what comes for the one before is dropped", async () => {
  const products = new Products();
  const first = products.loadData();
  products.asked[0].answer([1]);
  await first;
  // Page 2 for the first store, still open when the store changes.
  const late = products.loadData();
  // The place is computed from the store, so the old state no longer matches it and a blank one is
  // read instead.
  runInAction(() => (GlobalConfig.storeId += 1));
  expect([products.ids, products.loadState]).toEqual([[], "idle"]);

  const next = products.loadData();
  products.asked[1].answer([2]);
  products.asked[2].answer([7], false);
  // The late load was overtaken by the next one, so it waits for that and shares its result. Its
  // item 2 is never taken in.
  expect([await late, await next]).toEqual([true, true]);
  expect([products.ids, products.loadState]).toEqual([[7], "finished"]);
  expect(products.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2, 1]);
});

test("what is from before a long absence is asked for anew until it has come", async () => {
  const products = new Products();
  const first = products.loadData();
  products.asked[0].answer([1]);
  await first;
  read(Absences).long++;
  products.lookAgain(true);
  // A failed refresh forgets the absence count noted at its start, so the list still passes as old
  // at the next look.
  products.asked[1].fail();
  // A load is under way, so this asks for nothing and just waits until the refresh has ended.
  await products.loadData();

  products.lookAgain(true);
  // The first look has already noted the new absence count and is loading, so this one adds no
  // request.
  products.lookAgain(true);
  products.asked[2].answer([2]);
  await products.loadData();
  products.lookAgain(true);
  expect(products.ids).toEqual([2]);
  expect(products.asked).toHaveLength(3);
});

test("a whole list goes on to its end by itself, also after a refresh, but not past what fails", async () => {
  class All extends Products {
    protected override readonly isWhole = true;
  }
  const products = new All();
  const answer = async (index: number, hasMore: boolean) => {
    products.asked[index].answer([index], hasMore);
    // A timer runs after the pending promise steps, so the source has taken the page and asked for
    // the next one by then.
    await new Promise(resolve => setTimeout(resolve));
  };
  void products.loadData();
  await answer(0, true);
  // Nobody called for this page: the source asked for it when page 1 had come.
  await answer(1, false);
  void products.refreshInPlace();
  await answer(2, true);
  products.asked[3].fail();
  // Joins the failing load. If the source went on past the failure, a fifth request would show in
  // the next check.
  await products.loadData();
  expect(products.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2, 1, 2]);
  // Not at the start, so nothing is renewed; the failed page 2 alone is asked for again.
  products.lookAgain(false);
  await answer(4, false);
  // Each item bears the index of its request: 2 is from the refreshed page 1, and 4 from the
  // retried page 2.
  expect([products.ids, products.loadState]).toEqual([[2, 4], "finished"]);
});
