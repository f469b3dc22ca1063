/*
 * Checks in a real browser that a failed barcode can be drawn after all from its retry button.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { prepareZXingModule } from "zxing-wasm/writer";
import "~/platform/drawBarcode";
import { Barcode } from "./Barcode";

test("a code that couldn't be drawn for want of a connection is drawn at a tap", async () => {
  // The writer's WebAssembly file is pointed at a path meant to fail, after drawBarcode's own
  // import has run.
  prepareZXingModule({ overrides: { locateFile: () => "/none.wasm" } });
  const screen = await render(<Barcode code="2900012345678" format="Code128" />);
  await screen.getByRole("button", { name: "tap_to_retry" }).click();
  await expect.element(screen.getByAltText("2900012345678")).toBeVisible();
});
