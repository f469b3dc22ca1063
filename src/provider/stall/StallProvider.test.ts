/*
 * Checks through StallProvider that the paged list drops stalls that aren't to be shown, yet
 * decides by the unfiltered count whether another page follows.
 */
import { expect, test } from "vitest";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { StallProvider } from "./StallProvider";

/**
 * Only id 0 stays listable: for it the spread value is false, which adds nothing.
 */
const stalls = (count: number, hidden: object) =>
  Array.from({ length: count }, (_, id) => ({ id, store_site_code: 1, layout: 1, ...(id > 0 && hidden) }));

test.each([
  ["is hidden", { display: 0 }],
  ["has another layout", { layout: 2 }],
])("a stall that %s isn't listed, but counts towards its page", async (_, hidden) => {
  await startApp();
  const { listStallRepository } = new StallProvider();
  for (const count of [10, 9]) {
    await sandbox.fail({ path: "/api/gh/listGh", body: { list: stalls(count, hidden) } });
    await listStallRepository.refresh();
    expect(listStallRepository.items).toHaveLength(1);
    // Ten stalls fill a page of ten though one is listed; nine don't.
    expect(listStallRepository.hasMore).toBe(count === 10);
  }
});
