/*
 * Checks which requests the home page's feeds send, and that an answer marked as an error is still
 * read. The first test loads four feeds in one store, switches to another and loads them again,
 * then compares the recorded bodies in order.
 */
import { expect, test } from "vitest";
import { read } from "~/core/read";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ListStore } from "../store/ListStore";
import { HomePageV2Provider } from "./HomePageV2Provider";

const bodies = async (path: string) => (await sandbox.requests(path)).map(({ body }) => body);

test("each feed is asked for once in a store, and again in another one", async () => {
  await startApp({ store: 10 });
  const home = new HomePageV2Provider();
  const feeds = [home.highlightCampaign, home.logoBrandCampaign, home.stickCampaign, home.listCampaign];
  // Asks each feed twice at once: the second call has to share the first one's request, or the
  // lists below would be longer.
  const loadAll = () => Promise.all([...feeds, ...feeds].map(feed => feed.get()));
  for (const feed of await loadAll()) expect(feed).not.toHaveLength(0);
  await read(ListStore).saveStoreID(1);
  // The switch alone empties the feeds, before anything is asked again.
  expect(feeds.map(({ data }) => data)).toEqual(feeds.map(() => undefined));
  await loadAll();

  const highlights = [0, 1].map(type => ({ type, platform: 1 }));
  expect(await bodies("/api/highlight-slider")).toEqual([...highlights, ...highlights]);
  // Position 1 comes first because `stickCampaign` stands before `listCampaign` in `feeds`.
  const lists = [1310, 1101].flatMap(storeSiteCode =>
    [1, 0].map(position => ({ storeSiteCode, position, page: 1, platform: 1 })),
  );
  expect(await bodies("/api/campaign")).toEqual(lists);
});

test("an answer counts whatever its status says", async () => {
  await startApp();
  const body = { status: "error", message: [{ id: 5, value: "41" }] };
  await sandbox.fail({ path: "/api/highlight-slider", body });
  const tiles = await new HomePageV2Provider().highlightCampaign.get();
  expect(tiles).toMatchObject([{ id: 5, value: "41", extraValue: "0" }]);
});
