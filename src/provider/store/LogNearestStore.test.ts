/*
 * Checks which events LogNearestStore sends for a position, and how often. `start` stands for a
 * new launch: it stubs the competitors' list and our own ListStore, then makes a new object that
 * hasn't reported yet. What was sent is read from the platform's mocked service, and the time of
 * the last report from its mocked storage.
 */
import { expect, test, vi } from "vitest";
import { provide } from "~/core/read";
import { stored } from "~/platform/__mocks__/preferences";
import { tell } from "~/platform/__mocks__/service";
import { ListStore } from "./ListStore";
import { LogNearestStore } from "./LogNearestStore";

/**
 * The key as the platform's storage holds it, longer than the one that LogNearestStore passes.
 */
const LAST_TIME = "zuvemo__keyLastTimeTracking";
const HOUR = 60 * 60 * 1000;
const here = { latitude: 10.8, longitude: 106.7 };
/** A kilometre is so many degrees of latitude. */
const KM = 1 / 111.195;

/**
 * Lies due north of `here`, so the distance is simply `km`. The longitude is text, which the
 * reader has to accept.
 */
const competitor = (km: number) => ({
  brand: "Chợ ",
  store: "Bến Thành",
  latitude: here.latitude + km * KM,
  longitude: `${here.longitude}`,
});

/** A new start of the app, with our own store so far away; none when the list doesn't load. */
function start({ competitors = [] as unknown, ownStore = 9 as number | undefined }): LogNearestStore {
  // Gives the same body whatever the address, as competitors are the only thing fetched here.
  vi.stubGlobal("fetch", async () => Response.json(competitors));
  provide(ListStore, {
    checkListStore: async () => {},
    sortLinear: () => ownStore && { distance: ownStore, nameTracking: "Zu Thao Dien" },
  } as unknown as ListStore);
  return new LogNearestStore();
}

/**
 * Keeps the order of sending, which the tests compare too.
 */
const told = () => tell.mock.calls.map(([, , { name, parameters }]) => [name, parameters?.store_name]);
const known = ["location_status_yes", undefined];
const atCompetitor = ["location_nearest_store", "Chợ Bến Thành"];
const atOwnStore = ["ping_closest_vemo", "Zu Thao Dien"];

// The limit of 0.2 km is exclusive: 0.15 counts, 0.2 doesn't. Of the competitors at 5 and 0.15 km
// only the nearest is reported. An unreadable list costs its own event, not the one for our store.
test.each([
  ["nowhere near a store", { competitors: [competitor(0.25)] }, [known]],
  ["at a competitor's", { competitors: [competitor(5), competitor(0.15)] }, [known, atCompetitor]],
  ["at both", { competitors: [competitor(0.12)], ownStore: 0.1 }, [known, atCompetitor, atOwnStore]],
  ["without competitors", { ownStore: 0.1 }, [known, atOwnStore]],
  [
    "with an unreadable list of them",
    { competitors: [{ latitude: "x" }], ownStore: 0.1 },
    [known, atOwnStore],
  ],
  ["exactly as far as the limit", { ownStore: 0.2 }, [known]],
  ["without a store list", { ownStore: undefined }, [known]],
])("a shopper %s", async (_, surroundings, events) => {
  await start(surroundings).logLocationTrack(here);
  expect(told()).toEqual(events);
  // The time is written even where a list failed, so that failure isn't tried again the same day.
  expect(stored.has(LAST_TIME)).toBe(true);
});

// Times are functions, so that they count from the moment the test runs. Exactly 24 hours is
// enough, and an unreadable time counts as no earlier run.
test.each([
  ["23 hours ago", () => new Date(Date.now() - 23 * HOUR).toISOString(), 0],
  ["24 hours ago", () => new Date(Date.now() - 24 * HOUR).toISOString(), 1],
  ["at a time that can't be read", () => "yesterday", 1],
])("a run after one that was %s", async (_, last, runs) => {
  stored.set(LAST_TIME, last());
  await start({}).logLocationTrack(here);
  expect(told()).toHaveLength(runs);
});

test("one start reports once, also when two positions come together or a day later", async () => {
  const log = start({});
  // Both calls may find the report due, but the first to go on sets `isDone` before it waits
  // again, which stops the other.
  await Promise.all([log.logLocationTrack(here), log.logLocationTrack(here)]);
  // Without a stored time a report is due again, as after a day, so only `isDone` can hold back
  // the third call.
  stored.clear();
  await log.logLocationTrack(here);
  expect(told()).toEqual([known]);
});
