/*
 * Measures in a rendered page whether the bar's fill keeps step with the first mark, for none, 81%
 * and all of that level's price.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { PWPProgress } from "./PWPProgress";

test.each([
  [0, 0],
  [162_000, 0.81],
  [200_000, 1],
])("%i đ fill the bar as far towards the mark of 200,000 đ as they are", async (total, share) => {
  const levels = [200_000, 500_000].map((priceCart, id) => ({ id, priceCart }));
  const answer = { pwpItems: levels, totalPricePwp: total } as CartAnswer;
  const { container } = await render(<PWPProgress answer={answer} />);
  const placeOf = (selector: string) => container.querySelector(selector)?.getBoundingClientRect() as DOMRect;
  const [mark, bar] = [placeOf("li > span"), placeOf("ol + div")];
  // The distance from the bar's start to the mark's centre counts as 1. With two levels progressOf
  // puts the mark at 45%, so 162,000 đ give 36.45%, which is 0.81 of the way.
  const way = mark.left + mark.width / 2 - bar.left;
  // It grows before the shopper's eyes.
  await expect.poll(() => placeOf("ol + div > span").width / way).toBeCloseTo(share, 1);
});
