/*
 * Taps options on a product page and checks which product they lead to and whether the choice is
 * complete. Each test builds its own page through one helper. The order of taps matters, as each
 * starts from the choice the last one left.
 */
import { expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readECMProduct } from "~/model/product/ECMProduct";
import { OptionChoice } from "./OptionChoice";
import { ProductProvider } from "./ProductProvider";

const [RED, BLUE, S, M] = [1, 2, 3, 4];
const SALE = 11_000;

/** A choice on the page of the first of some products, which each have a colour and a size. It is on sale there. */
function chooseFrom(...products: [name: string, colour: number, size: number][]) {
  const list = products.map(([name, ...options], id) => ({
    id: id + 1,
    barcode: name,
    attributes: options.map((option, i) => ({ id: i, option: { id: option } })),
  }));
  const attributes = [
    [RED, BLUE],
    [S, M],
  ].map((options, id) => ({ id, status: 1, option: options.map(id => ({ option: { id, status: 1 } })) }));
  // Only the page's own product gets the sale price. Its entry in the list has none, so a price
  // that outlasts a detour comes from the product as opened.
  const page = new ProductProvider(
    readECMProduct(new JsonReader({ ...list[0], price: SALE, parent: { attributes, list } })),
  );
  const choice = new OptionChoice(page);
  const tap = (option: number) => {
    // An option that is already chosen goes in as undefined, so a second tap takes it back.
    choice.select(option === RED || option === BLUE ? 0 : 1, choice.isChosen(option) ? undefined : option);
    return [page.currentVariationProduct?.barcode, choice.isComplete];
  };
  return { page, choice, tap };
}

test("an option leads to the last product that has it, and drops what that one lacks", () => {
  const { choice, tap } = chooseFrom(["red S", RED, S], ["red M", RED, M], ["blue M", BLUE, M]);
  expect([choice.isChosen(RED), choice.isChosen(S), choice.isComplete]).toEqual([true, true, true]);
  // M replaces S, so the search looks for M alone: the last product with it is blue, and RED is
  // dropped.
  expect(tap(M)).toEqual(["blue M", false]);
  expect([choice.isChosen(RED), choice.isElsewhere(RED), choice.isElsewhere(BLUE)]).toEqual([
    false,
    true,
    false,
  ]);
  expect(tap(RED)).toEqual(["red M", true]);
  expect(tap(RED)).toEqual(["red M", false]);
  expect(tap(M)).toEqual([undefined, false]);
});

test("every product of a family can be reached", () => {
  const { tap } = chooseFrom(["blue M", BLUE, M], ["red S", RED, S], ["red M", RED, M], ["blue S", BLUE, S]);
  expect(tap(RED)).toEqual(["red M", true]);
  expect(tap(S)).toEqual(["blue S", false]);
  // No colour is chosen now, so S counts too: red S wins, though red M comes later in the list.
  expect(tap(RED)).toEqual(["red S", true]);
});

test("the product that the page was opened for keeps the price that it has there", () => {
  const { page, tap } = chooseFrom(["red S", RED, S], ["blue S", BLUE, S]);
  expect(page.shownProduct.price).toBe(SALE);
  expect(tap(BLUE)).toEqual(["blue S", true]);
  expect(tap(RED)).toEqual(["red S", true]);
  expect(page.shownProduct.price).toBe(SALE);
});
