/*
 * Mounts Loaded in a browser on ApiResponse objects whose requests are stubs, and counts the calls
 * to tell when data is asked for again. An observable box given to TabInSight plays the tab, and
 * connect sets the connection. The last test has a drawing function that throws instead.
 */
import { observable, runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Absences } from "~/core/Absences";
import { ApiResponse, whenAllLoaded } from "~/core/ApiResponse";
import { read } from "~/core/read";
import { connect } from "~/testing/connect";
import { Loaded } from "./Loaded";
import { TabInSight } from "./useWhenBack";

test("what couldn't be had is asked for again by who looks next", async () => {
  // The first call brings nothing and later ones a name, so the name below can only come from a
  // second request.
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

test("what couldn't be had without a connection comes with it, as soon as its tab is looked at", async () => {
  const request = vi.fn().mockResolvedValue(undefined);
  const response = new ApiResponse<string>(request);
  const tab = observable.box(true);
  await connect("Offline");
  const { getByText } = await render(
    <TabInSight value={() => tab.get()}>
      <Loaded of={response} failed="Không có">
        {name => name}
      </Loaded>
    </TabInSight>,
  );
  await expect.element(getByText("Không có")).toBeVisible();
  // The tab is out of sight before the connection returns, which is why the count is still 1
  // below.
  runInAction(() => tab.set(false));
  await connect("WiFi");
  expect(request).toHaveBeenCalledTimes(1);
  request.mockResolvedValue("Dâu tây");
  runInAction(() => tab.set(true));
  await expect.element(getByText("Dâu tây")).toBeVisible();
  expect(request).toHaveBeenCalledTimes(2);
});

test.each([
  [true, 4],
  [false, 1],
])("data that may always have changed (%s) is asked for %i times", async (isFresh, times) => {
  // Fresh data is asked for by the first mount and by each of three returns, 1 + 3 = 4; otherwise
  // the first load serves them all.
  const request = vi.fn(async () => "Dâu tây");
  const response = new ApiResponse(request, [], { isFresh });
  const tab = observable.box(true);
  const view = (
    <TabInSight value={() => tab.get()}>
      <Loaded of={response}>{name => name}</Loaded>
    </TabInSight>
  );
  const { unmount } = await render(view);
  await response.get();
  // To the app, to the tab, and to another page that shows it.
  read(Absences).end();
  await whenAllLoaded();
  // Two changes of their own: inside one action, MobX would hold reactions back until the value is
  // true again.
  tab.set(false);
  tab.set(true);
  await whenAllLoaded();
  await unmount();
  await render(view);
  await whenAllLoaded();
  expect(request).toHaveBeenCalledTimes(times);
});

test("what can't be drawn costs its own place, until there is something else to draw", async () => {
  const report = vi.fn();
  vi.stubGlobal("reportError", report);
  // An empty string is neither undefined nor an empty list, so Loaded passes it on to draw, which
  // throws.
  const response = new ApiResponse(async () => "");
  const draw = (name: string) => {
    if (!name) throw new Error("no name");
    return name;
  };
  const { getByText } = await render(
    <>
      <Loaded of={response} failed="Không có">
        {draw}
      </Loaded>
      <p>Giỏ hàng</p>
    </>,
  );
  await expect.element(getByText("Không có")).toBeVisible();
  await expect.element(getByText("Giỏ hàng")).toBeVisible();
  expect(report).toHaveBeenCalledOnce();
  // The request only ever gives an empty string, so this name has to be handed over directly.
  response.completed("Dâu tây");
  await expect.element(getByText("Dâu tây")).toBeVisible();
});
