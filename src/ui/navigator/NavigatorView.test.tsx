/*
 * Drives the shared navigator in a real browser and checks, on what NavigatorView draws, how pages
 * and dialogs open, cover, replace, fail and close. Setup puts "/home" in the place of whatever
 * the test before left open. The tests read `stack` right after a call, since it changes at once,
 * but poll `entries` and the drawn pages, which wait for loading and transitions.
 */
import { runInAction } from "mobx";
import { useState } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { connect } from "~/testing/connect";
import { useBack } from "./entryContext";
import { navigator } from "./Navigator";
import { NavigatorView } from "./NavigatorView";
import type { Route } from "./Route";

function Page({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  return (
    <div style={{ overflow: "auto" }} data-testid={name}>
      <button type="button" onClick={() => setCount(count + 1)}>
        {name} {count}
      </button>
      <div style={{ height: 3000 }} />
    </div>
  );
}

function Stubborn() {
  useBack(() => true);
  return <p>stubborn</p>;
}

const route = (name: string, more?: Partial<Route<object>>): Route<object> => ({
  page: async () => () => <Page name={name} />,
  ...more,
});

/**
 * A mock around the normal loader, so that a test can have single loads hang or fail while later
 * ones succeed.
 */
const loadFar = vi.fn(route("far").page);

const routes = {
  "/home": route("home"),
  "/welcome": route("a"),
  "/my-store": route("b"),
  "/favorite-product": route("quiet", { isNameless: true }),
  "/lumo": route("members", { instead: () => "/welcome" }),
  "/newsfeed": route("far", { page: () => loadFar() }),
};

beforeEach(async () => {
  // Also forgets the components loaded so far, so each test calls its loaders again.
  navigator.install(routes);
  void navigator.replaceAll("/home");
  await render(<NavigatorView />);
  await expect.element(page.getByText("home 0")).toBeVisible();
});

test("a covered page keeps its state and its scroll position, and can't be reached", async () => {
  await page.getByText("home 0").click();
  page.getByTestId("home").element().scrollTop = 500;
  const result = navigator.push("/welcome");
  await expect.element(page.getByRole("button", { name: "a 0" })).toBeVisible();
  // Home stands at place 0 and is hidden once `cover` is 1. That takes the pushed page's `settled`
  // state, which comes only after its transition, hence the poll.
  await expect.poll(() => getComputedStyle(page.getByTestId("home").element()).visibility).toBe("hidden");

  navigator.pop("done");
  expect(await result).toBe("done");
  await expect.element(page.getByText("home 1")).toBeInTheDocument();
  expect(page.getByTestId("home").element().scrollTop).toBe(500);
});

test("the back button closes what is on top, asks the page first, and never empties the app", async () => {
  const dialog = navigator.open(<p>dialog</p>);
  void navigator.open(<p>loading</p>, { back: false });
  // With `back: false` the press counts as handled, yet all three entries stay. The array is
  // filled from the left, so the length is read after the press.
  expect([navigator.back(), navigator.stack.length]).toEqual([true, 3]);
  navigator.pop();
  navigator.back();
  expect([await dialog, navigator.stack.length]).toEqual([undefined, 1]);
  expect(navigator.back()).toBe(false);

  void navigator.pushView(<Stubborn />);
  // The rule is set when the component mounts; a press before that would close the page.
  await expect.element(page.getByText("stubborn")).toBeVisible();
  expect([navigator.back(), navigator.stack.length]).toEqual([true, 2]);
});

test("the second tap of a double one doesn't reach what the first has opened", async () => {
  void navigator.open(<button type="button">buy</button>);
  const button = page.getByRole("button", { name: "buy" });
  await expect.element(button).toBeVisible();
  const { x, y } = button.element().getBoundingClientRect();
  const isReached = () => document.elementFromPoint(x + 5, y + 5) === button.element();
  await expect.poll(isReached).toBe(true);

  const [dialog] = navigator.stack.slice(-1);
  // Drawn starts its timer once per entry, so a state put back by hand isn't settled again and the
  // dialog stays as it was just after opening.
  runInAction(() => (dialog.state = "entering"));
  await expect.poll(isReached).toBe(false);
});

test("pages are found again by name, except those that have none", async () => {
  void navigator.push("/welcome");
  void navigator.push("/my-store");
  void navigator.push("/favorite-product");
  expect(navigator.pageName).toBeUndefined();
  // No entry bears this name, so the search falls back to the lowest page and closes the three
  // above it.
  navigator.popUntil("/favorite-product");
  expect(navigator.stack.map(entry => entry.name)).toEqual(["/home"]);
  void navigator.push("/lumo");
  await expect.element(page.getByRole("button", { name: "a 0" })).toBeVisible();
  expect(navigator.stack.map(entry => entry.name)).toEqual(["/home", "/lumo"]);
});

test("what replaces everything leaves nothing behind", async () => {
  const closed = navigator.push("/welcome");
  void navigator.replaceAll("/my-store");
  expect(await closed).toBeUndefined();
  await expect.poll(() => navigator.entries.map(entry => entry.name)).toEqual(["/my-store"]);
});

test("a page that was replaced before it was drawn takes what it had replaced along", async () => {
  void navigator.push("/welcome");
  await expect.element(page.getByRole("button", { name: "a 0" })).toBeVisible();
  // Never drawn, this page never settles and so can't drop "/welcome" itself. The next replace
  // inherits that: its `replaces` becomes "/welcome" and "/newsfeed", and one `settle` removes
  // both.
  loadFar.mockReturnValueOnce(new Promise(() => {}));
  void navigator.replace("/newsfeed");
  void navigator.replace("/my-store");
  await expect.poll(() => navigator.entries.map(entry => entry.name)).toEqual(["/home", "/my-store"]);
});

test("a page whose code can't be had takes its place, leads back, and comes as soon as there is a connection", async () => {
  const report = vi.spyOn(window, "reportError").mockImplementation(() => {});
  await connect("Offline");
  // One failure for each of the two openings below: a failed load isn't kept, so the second
  // opening asks again. The load after the reconnection is the third and gets the normal page.
  loadFar.mockRejectedValueOnce(new Error("no connection")).mockRejectedValueOnce(new Error("no connection"));
  void navigator.push("/newsfeed");
  await expect.element(page.getByRole("alert")).toBeVisible();
  await page.getByRole("button", { name: "go_back" }).click();
  expect(navigator.pageName).toBe("/home");

  void navigator.replaceAll("/newsfeed");
  await expect.element(page.getByRole("alert")).toBeVisible();
  // The error view counts as drawn, so the page settles with it and the home page goes.
  await expect.poll(() => navigator.entries.map(entry => entry.name)).toEqual(["/newsfeed"]);
  expect(report.mock.calls).toEqual([[new Error("no connection")], [new Error("no connection")]]);

  await connect("WiFi");
  await expect.element(page.getByRole("button", { name: "far 0" })).toBeVisible();
});

test("a page that is opened before the app knows it comes with the others, and for a guest after the sign-in", async () => {
  vi.spyOn(window, "reportError").mockImplementation(() => {});
  await connect("Offline");
  const { "/home": home, "/welcome": welcome } = routes;
  const loadRoutes = vi.fn(async () => routes).mockRejectedValueOnce(new Error("no connection"));
  navigator.install({ "/home": home, "/welcome": welcome }, loadRoutes);
  const result = navigator.push("/lumo");
  await expect.element(page.getByRole("alert")).toBeVisible();
  await connect("WiFi");
  await expect.element(page.getByRole("button", { name: "a 0" })).toBeVisible();
  expect([navigator.pageName, navigator.page?.wanted]).toEqual(["/lumo", expect.any(Function)]);
  navigator.pop("done");
  // The promise belongs to the entry made at the push, which the retry filled instead of opening
  // another.
  expect(await result).toBe("done");

  void navigator.push("/my-store");
  await expect.element(page.getByRole("button", { name: "b 0" })).toBeVisible();
  // One failed and one successful load. After that the navigator lets go of the loader, so opening
  // "/my-store" asks for nothing more.
  expect(loadRoutes).toHaveBeenCalledTimes(2);
});
