import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ApiResponse } from "~/core/ApiResponse";
import { Loaded } from "./Loaded";

test("what couldn't be had is asked for again by who looks next", async () => {
  const request = vi.fn().mockResolvedValueOnce(undefined).mockResolvedValue("Dâu tây");
  const response = new ApiResponse<string>(request);
  const view = (
    <Loaded of={response} failed="Không có">
      {name => name}
    </Loaded>
  );
  const { getByText, unmount } = await render(view);
  await expect.element(getByText("Không có")).toBeVisible();
  await unmount();
  const next = await render(view);
  await expect.element(next.getByText("Dâu tây")).toBeVisible();
  expect(request).toHaveBeenCalledTimes(2);
});
