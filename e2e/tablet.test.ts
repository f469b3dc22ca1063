/*
 * Opens the app at tablet sizes and checks the width of its root and the products in a row.
 */
import { expect, test } from "vitest";
import { openApp } from "./harness";

const upright = { width: 800, height: 1280 };
const onItsSide = { width: 1280, height: 800 };

// The open keyboard shrinks only the viewport, to a shape wider than high. The expected width
// stays 800, because the screen is still upright.
test.each([
  { name: "held upright", screen: upright, viewport: upright, width: 800, columns: 4 },
  {
    name: "with its keyboard open",
    screen: upright,
    viewport: { width: 800, height: 640 },
    width: 800,
    columns: 4,
  },
  { name: "on its side", screen: onItsSide, viewport: onItsSide, width: 480, columns: 2 },
])("a tablet $name shows $columns products side by side", async ({ screen, viewport, width, columns }) => {
  const page = await openApp({ size: { screen, viewport } });
  await page.getByRole("tab", { name: "Danh mục" }).click();
  await page.getByRole("article").first().waitFor();
  const tops = await page
    .getByRole("article")
    .evaluateAll(tiles => tiles.map(tile => tile.getBoundingClientRect().top));
  // Tiles with the first one's top form the first row: tops of 90, 90, 310 and 310 make 2 columns.
  expect(tops.filter(top => top === tops[0])).toHaveLength(columns);
  expect((await page.locator("#root").boundingBox())?.width).toBe(width);
});
