/*
 * Draws the inbox over a home page, with the card service and the router replaced by spies, and
 * checks what is drawn, reported and followed. The spies share two variables: the cards that the
 * service hands out, which a test or a deletion may change, and the list of what was told. Both
 * are set anew before each test, as is the stack of pages.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type Card, type CardElement, engagementCards } from "~/platform/engagementCards";
import { announce } from "~/platform/service";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import { MoEngageCard } from "./MoEngageCard";

const words = (id: number, content: string): CardElement => ({ id, kind: "text", content, actions: [] });
const toStore = { type: "linktoscene", value: "choose-store" };
const toGame = { type: "linktogame", value: "7", extraValue: "1" };

/**
 * The parts are out of order and the id 2 comes twice, to show that they are picked by id: the
 * card must begin with the part 1 and show only the first 2. The month 4 is May, and the time is
 * local, so it reads 20:30 in any time zone.
 */
const voucher: Card = {
  id: "a",
  category: "Voucher",
  template: "basic",
  containers: [
    {
      elements: [
        words(2, "<b>Save</b> 50,000đ"),
        words(2, "second message"),
        words(1, "New voucher"),
        { id: 9, kind: "button", content: "Play", actions: [toGame] },
      ],
      actions: [toStore],
    },
  ],
  isClicked: true,
  isPinned: false,
  updatedAt: new Date(2024, 4, 5, 20, 30).getTime() / 1000,
};
/**
 * Has the same parts, so the two cards differ only in what a test looks at: id, category and
 * template.
 */
const leaflet: Card = { ...voucher, id: "b", category: "Tết", template: "illustration" };
/**
 * The mocked service reads this at each call, so a new list here shows up with the next fetch.
 */
let cards: Card[];

/** What the service and the router were told of taps, in order. */
let told: string[];
/**
 * Made once for the whole file, so its calls have to be cleared before each test.
 */
const shown = vi.spyOn(engagementCards, "shown");

beforeEach(async () => {
  cards = [voucher, leaflet];
  told = [];
  GlobalConfig.languageCode = "en";
  vi.spyOn(engagementCards, "getInfo").mockImplementation(async () => ({
    showAll: true,
    categories: ["Voucher", "Tết"],
    cards,
  }));
  shown.mockClear();
  vi.spyOn(engagementCards, "clicked").mockImplementation(
    (card, element) => void told.push(`${card.id} ${element}`),
  );
  // Compares by identity, so the inbox must hand back the very card that it was given. Deleting
  // adds nothing to the list of what was told.
  vi.spyOn(engagementCards, "delete").mockImplementation(deleted => {
    cards = cards.filter(card => card !== deleted);
  });
  vi.spyOn(ProcessNavigation, "onHandleAction").mockImplementation(async (type, value, more) => {
    told.push(`${type} ${value} ${more?.extraValue}`);
  });
  // The navigator is shared by all tests and would still hold the pages of the last one. It is
  // observed, hence the action.
  runInAction(() => (navigator.entries = []));
  // Lies beneath the inbox, so that a test can tell whether the inbox was closed.
  void navigator.pushView(<h1>Home</h1>);
  void navigator.pushView(<MoEngageCard />);
  await render(<NavigatorView />);
});

const card = page.getByRole("article");

test("a card shows its parts, and a tab the cards of its category", async () => {
  await expect.element(card.first()).toHaveTextContent("New voucherSave 50,000đ20:30 05/05/2024Play");
  await expect.element(page.getByRole("tablist")).toHaveTextContent("AllVoucherTết");
  expect(card.elements()).toHaveLength(2);
  await page.getByRole("tab", { name: "Tết" }).click();
  // Looked up inside the panel named after the tab, so that cards of another panel don't count.
  const tet = page.getByRole("tabpanel", { name: "Tết" }).getByRole("article");
  await expect.poll(() => tet.elements()).toHaveLength(1);
  // Only basic cards report that they were seen.
  await expect.poll(() => shown.mock.calls).toEqual([[voucher]]);
});

// Each row has the place of the card, the name of the button and what must be told, the click
// before the action. An action without an extra value is passed on with 0.
test.each([
  ["a basic card", 0, "New voucher", ["a -1", "linktoscene choose-store 0"]],
  ["its button", 0, "Play", ["a 9", "linktogame 7 1"]],
  ["an illustration", 1, "New voucher", ["b -1", "linktoscene choose-store 0"]],
])("a tap on %s is followed from the home page", async (_, place, name, events) => {
  await card.nth(place).getByRole("button", { name }).click();
  expect(told).toEqual(events);
  // Just the home page is left, so the inbox closed before the action was followed.
  expect(navigator.stack).toHaveLength(1);
});

// The same deletion has to work by touch and by keyboard. The delay keeps the button down for 600
// ms, long enough to count as a long press.
test.each([
  ["a long press", () => card.first().click({ delay: 600 })],
  [
    "the key for context menus",
    async () => {
      // The key goes to what has the focus, and from that button its event bubbles up to the card.
      (card.first().getByRole("button").first().element() as HTMLElement).focus();
      await userEvent.keyboard("{ContextMenu}");
    },
  ],
])("%s deletes a card", async (_, press) => {
  await expect.element(card.first()).toBeVisible();
  await press();
  await page.getByRole("dialog").getByRole("button", { name: "Delete" }).click();
  await expect.poll(() => card.elements()).toHaveLength(1);
  // Neither way of asking for the deletion may also count as a click on the card.
  expect(told).toEqual([]);
});

test("cards that come are fetched as long as the inbox is open", async () => {
  const sync = () => announce("engagement/cardSync", { hasUpdates: true });
  await expect.element(card.first()).toBeVisible();
  // Changed before the announcement, since that is what makes the inbox fetch again.
  cards = [leaflet];
  sync();
  await expect.poll(() => card.elements()).toHaveLength(1);

  navigator.back();
  // The inbox has to be gone before the calls are counted, or it could still answer the
  // announcement.
  await expect.poll(() => document.querySelector("article")).toBeNull();
  const { calls } = vi.mocked(engagementCards.getInfo).mock;
  // The array of calls goes on growing, so its length is kept as a number.
  const before = calls.length;
  sync();
  expect(calls).toHaveLength(before);
});
