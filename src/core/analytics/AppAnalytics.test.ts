/*
 * Calls the methods of `appAnalytics` and compares everything the services were told, in order,
 * with the full list expected, so a missing, extra or swapped event fails a test. The services'
 * calls gather in the shared mock `tell`, which `told` turns into pairs of a name and its values.
 * Copies for the back end go through `addTracking`, replaced here by a mock so that they are
 * checked apart from the services. Whether a behaviour event is copied depends on
 * `GlobalConfig.appInfo`, which `configure` sets before each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { AppInfo } from "~/model/start/AppInfo";

/**
 * Vitest moves `vi.mock` above the imports, so its factory runs before an ordinary constant of
 * this file has a value. `vi.hoisted` creates the mock early enough for both the factory and the
 * tests.
 */
const { addTracking } = vi.hoisted(() => ({ addTracking: vi.fn() }));
vi.mock("./addTracking", () => ({ addTracking }));

import { stored } from "~/platform/__mocks__/preferences";
import { tell } from "~/platform/__mocks__/service";
import { GlobalConfig } from "../GlobalConfig";
import { appAnalytics } from "./AppAnalytics";
import { storeSelection } from "./storeSelection";

/** What the services were told, as "service name", each with its values. */
const told = () =>
  tell.mock.calls.map(([service, , it]) => [`${service} ${it.name}`, it.parameters ?? it.values]);

const configure = (appInfo?: Partial<AppInfo>) => {
  GlobalConfig.appInfo = appInfo as AppInfo | undefined;
};

// Behaviour events are copied only when a configuration is there and doesn't switch tracking off,
// so the tests start from one that lets copies through.
beforeEach(() => {
  configure({ disableAppTracking: false });
});

test("an event of a screen carries the screen's code, and a copy goes to the back end", () => {
  appAnalytics.logNewEventSystem("004", "view_product", "home", { id: 12 });

  // The id is put together from "02", the home screen's ".0001." and the event's "004".
  const event = { event_name: "view_product", event_id: "02.0001.004" };
  expect(told()).toEqual([
    ["analytics view_product", { ...event, metadata: '{"id":12}' }],
    ["attribution view_product", { ...event, metadata: { id: 12 } }],
  ]);
  expect(addTracking).toHaveBeenCalledWith({
    phone: "",
    site_code: null,
    tracking_type: 5,
    tracking_name: "home",
    event_name: "view_product",
    event_type: "user_behavior",
    event_value: "02.0001.004",
    metadata: '{"id":12}',
  });
});

// A screen missing from the table of codes gets "9999" without dots, which gives "02" + "9999" +
// "004". Without a screen, or with an empty one, the method returns before anything is sent.
test.each([
  [
    "a screen without a code",
    () => appAnalytics.logNewEventSystem("004", "view_product", "order_page"),
    "029999004",
  ],
  ["no screen", () => appAnalytics.logNewEventSystem("004", "view_product", undefined), undefined],
  ["an empty screen", () => appAnalytics.logNewEventSystem("004", "view_product", ""), undefined],
  ["a member", () => appAnalytics.logLoyaltyNewEventSystem("051.001", "use_voucher"), "02.051.001"],
])("the id of an event with %s", (_, log, id) => {
  log();
  // An event that goes out reaches both services, so its id is expected twice.
  expect(told().map(([, values]) => values.event_id)).toEqual(id ? [id, id] : []);
  expect(addTracking).toHaveBeenCalledTimes(id ? 1 : 0);
});

// A missing configuration counts like a refusal for behaviour events, while the services still
// hear of them. The copy of a game's event doesn't look at the configuration at all.
test.each([
  ["the configuration has not come", undefined],
  ["the back end wants none", { disableAppTracking: true }],
])("no copy of a behaviour event when %s, but one of a game's", (_, appInfo) => {
  configure(appInfo);
  appAnalytics.logLoyaltyNewEventSystem("021.001", "check_point");
  expect(told()).toHaveLength(2);
  expect(addTracking).not.toHaveBeenCalled();

  appAnalytics.logNewEventGame("click banner", "21.003", 37, "banner");
  // The event's type is its name and id joined without a space, and the tracking name is the part
  // of the code before the dot. The object's id and name stay out of the copy.
  expect(addTracking).toHaveBeenCalledWith({
    phone: null,
    tracking_type: 1,
    tracking_name: "21",
    event_name: "21.003",
    event_type: "click banner21.003",
    event_value: "21.003",
  });
});

// Both spellings of the code end up with the id "21.003" and the same analytics name. Only the
// attribution name keeps the code as it was passed in.
test("a game's event is named by its code, and copied only when a dot parts it", () => {
  const values = { event_name: "click banner", event_id: "21.003", object_id: 37 };
  appAnalytics.logNewEventGame("click banner", "21.003", 37, "banner");
  appAnalytics.logNewEventGame("click banner", "21_003", 37, "banner");
  expect(told()).toEqual([
    ["analytics banner_21_003", values],
    ["attribution banner_21.003", values],
    ["analytics banner_21_003", values],
    ["attribution banner_21_003", values],
  ]);
  // "21.003" splits into two parts and is copied; "21_003" stays one part and isn't.
  expect(addTracking).toHaveBeenCalledTimes(1);
});

const store = { nameTracking: "Zu Thao Dien" };
const both = (name: string, values?: object) => [
  [`analytics ${name}`, values],
  [`attribution ${name}`, values],
];

// Each row holds a call and all that it may send. An empty list means that the call must stay
// silent, as for an empty code or a tab without an event. Banner positions count from 0 but their
// names from 1, and a catalogue's name of 60 letters is cut to 50.
test.each<[() => void, unknown[]]>([
  [
    () => appAnalytics.logOPC("009", "Button back OPC"),
    both("opc_1004_009", { event_name: "Button back OPC", event_id: "1004.009" }),
  ],
  [
    () => appAnalytics.logOPEditAddress("002", "Select province"),
    both("opc_1107_002", { event_name: "Select province", event_id: "1107.002" }),
  ],
  [
    () => appAnalytics.logVoucherV2("1003_012", "View voucher detail"),
    both("voucher_1003_012", { event_name: "View voucher detail", event_id: "1003.012" }),
  ],
  [() => appAnalytics.logCircleNav("2_15"), both("circle_nav_2_15", { event_id: "2.15" })],
  [() => appAnalytics.logCircleNav(""), []],
  [() => appAnalytics.logHomeBottomNavigationClick(1), both("Menu_Category_click")],
  [() => appAnalytics.logHomeBottomNavigationClick(3), []],
  [() => appAnalytics.logHomeBannerClick(0), [["analytics Home_Banner1_click", undefined]]],
  [
    () => appAnalytics.logStore("store_choose", store),
    [["analytics store_store_choose", { store_name: "Zu Thao Dien" }]],
  ],
  [
    () => appAnalytics.logCatalog("read", { id: 7, catalogueName: "a".repeat(60) }),
    both("catalog_read", { catalog_id: "7", catalog_name: `7_${"a".repeat(50)}` }),
  ],
  [
    () => appAnalytics.logScanPrice("start"),
    [
      ["analytics scan_start", undefined],
      ["attribution scan_start", { scan_action: "start" }],
    ],
  ],
  [
    () => appAnalytics.logNewsFeed("read", { id: 3, title: "Tết", category: 3 }, "Zu!"),
    [
      [
        "analytics newsfeed_read",
        { newsfeed_name: "3_Tết", newfeed_bu: "Zu!", newfeed_type: "NEWSFEED_NEWS" },
      ],
    ],
  ],
  [
    () => appAnalytics.logDeepLink("https://go.zu.test/?type=linktovoucher&value=1"),
    [["analytics deep_link", { link: "https://go.zu.test/?type=linktovoucher&value=1" }]],
  ],
])("%s", (log, events) => {
  log();
  expect(told()).toEqual(events);
});

test.each([
  [
    "a campaign's store",
    "1021",
    { site_code: "1021", from_campaign: true, extra_value: 0, deferral_link: 1 },
  ],
  ["none", undefined, { site_code: undefined, from_campaign: false, extra_value: 1, deferral_link: 0 }],
])("a registration names %s", async (_, siteCode, { site_code, from_campaign, ...more }) => {
  // Stored under its full key, prefix included, because this writes to the mocked preferences
  // directly.
  if (siteCode) stored.set("zuvemo_af_site_code", siteCode);
  storeSelection().source = 1;
  appAnalytics.logAccountRegister("success_registrationMember", "success_registrationMember");

  const step = "success_registrationMember";
  // The registration isn't awaited by its caller, so the events are polled for until they have
  // come. `toEqual` treats an undefined `site_code` like an absent one, which lets both rows share
  // this expectation.
  await expect.poll(told).toEqual([
    ["attribution register_account_step", { step, site_code, from_campaign }],
    [`attribution ${step}`, { site_code, from_campaign, exists_customer: "", ...more }],
    ["analytics register_account_step", { step, site_code }],
  ]);
});
