import { expect, test } from "vitest";
import { render } from "vitest-browser-react";
import { ServerWords } from "./ServerWords";

test.each([
  ["plain text", "1. From 10,000 points\n2. For 90 days", "1. From 10,000 points\n2. For 90 days"],
  ["text with tags", "<b>From 10,000 points</b>\nfor 90 days", "From 10,000 points for 90 days"],
])("%s has the line breaks that it would have elsewhere", async (_, words, shown) => {
  const { container } = await render(<ServerWords>{words}</ServerWords>);
  // biome-ignore lint/performance/useDomNodeTextContent: the text as it is laid out is what counts here
  await expect.poll(() => container.innerText).toBe(shown);
});
