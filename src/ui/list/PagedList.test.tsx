/*
 * Draws paged lists in a real browser, in a scroll view within a box 500 pixels high, and judges
 * them by what is laid out or found at a point. The source makes up its pages at once and numbers
 * its items throughout, so a text such as "Order 44" tells which item is seen. Most tests draw a
 * source, wait until the text of the document stops changing, and then scroll or touch the view.
 * Those that look sooner check that rows are drawn in time, not just in the end.
 */
import { Suspense, use, useState } from "react";
import { expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Absences } from "~/core/Absences";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import { whenIdle, whenPainted } from "~/platform/idle";
import { PagedGrid, PagedList } from "./PagedList";
import { PagedSource } from "./PagedSource";
import { ScrollView } from "./ScrollView";

interface Order {
  id: number;
}

/**
 * Pages count from 1 and ids from 0: with 15 to a page, page 2 holds the ids 15 to 29.
 */
class Orders extends PagedSource<Order> {
  constructor(
    private readonly pageSize: number,
    private readonly pageCount: number,
  ) {
    super();
  }

  protected async loadPage(pageIndex: number) {
    const items = Array.from({ length: this.pageSize }, (_, i) => ({
      id: (pageIndex - 1) * this.pageSize + i,
    }));
    return { items, hasMore: pageIndex < this.pageCount };
  }
}

/** Rows of very different heights. */
const draw = ({ id }: Order) => <p style={{ height: 40 + ((id * 37) % 200), margin: 0 }}>Order {id}</p>;

async function show(source: Orders, list = <PagedList source={source}>{draw}</PagedList>) {
  // The method is bound to its source, so it still works when it is passed on alone, and the spy
  // really runs it.
  const onRefresh = vi.fn(source.refreshInPlace);
  const screen = await render(
    <div data-testid="page" style={{ display: "flex", height: 500 }}>
      <ScrollView onRefresh={onRefresh}>
        <h1>Orders</h1>
        <Suspense>{list}</Suspense>
      </ScrollView>
    </div>,
  );
  const page = screen.getByTestId("page").element() as HTMLElement;
  return { ...screen, onRefresh, page, view: page.firstElementChild as HTMLElement };
}

/** Waits until nothing more is drawn. */
async function settle() {
  let seen: string | null;
  // Compares texts only, 150 ms or more apart, so a mere change of height or place doesn't prolong
  // the wait.
  do {
    seen = document.body.textContent;
    await wait(150);
    // A busy machine has drawn nothing yet then.
    await whenPainted();
    await whenIdle();
  } while (seen !== document.body.textContent);
}

test("draws what is in sight and asks for pages as their end comes near", async () => {
  const source = new Orders(15, 3);
  const { view, getByText, container } = await show(
    source,
    <PagedGrid source={source} ratio={1}>
      {({ id }) => <p>Order {id}</p>}
    </PagedGrid>,
  );
  await expect.element(getByText("Order 0", { exact: true })).toBeInViewport();
  await settle();
  // Three pages of 15 would make 45, so at least one of them hasn't been asked for yet.
  expect(source.items.length).toBeLessThan(45);
  // A page that comes makes the view higher, so its end has to be sought again.
  for (let i = 0; i < 4; i++) {
    view.scrollTo(0, view.scrollHeight);
    await settle();
  }
  await expect.element(getByText("Order 44")).toBeInViewport();
  expect(source.loadState).toBe("finished");
  // All 45 are loaded by now, but those far above are no longer in the document.
  expect(container.querySelectorAll("p").length).toBeLessThan(30);
});

/** Moves a list as a thumb does, and tells what stands in its middle just then. */
async function drag(view: HTMLElement, step: number): Promise<string | null | undefined> {
  // A hundred steps of 20 pixels, one for each frame, move the list by 2000 pixels.
  for (let i = 0; i < 100; i++) {
    view.scrollBy(0, step);
    await new Promise(requestAnimationFrame);
  }
  const { left, top } = view.getBoundingClientRect();
  return document.elementFromPoint(left + 20, top + 250)?.textContent;
}

test("draws what comes into sight while the list moves", async () => {
  const { view } = await show(new Orders(2000, 1));
  await settle();
  for (const step of [20, -20]) expect(await drag(view, step)).toMatch(/^Order \d+$/);
});

test("a list that comes back far down is drawn there at once", async () => {
  const { view } = await show(new Orders(2000, 1));
  await settle();
  view.scrollTo(0, 50_000);
  // Waits for a paint rather than for the list to settle, which would hide rows that come late.
  await whenPainted();
  const { top } = view.getBoundingClientRect();
  // Near the top, in the middle and near the bottom of the 500 pixels.
  const seen = [10, 250, 490].map(y => document.elementFromPoint(20, top + y)?.textContent);
  expect(seen).toEqual(seen.map(() => expect.stringMatching(/^Order \d+$/)));
});

test("goes on drawing after it was hidden while it moved", async () => {
  // Late puts its state setter here when it is drawn, so that the test can suspend it from
  // outside.
  let waitFor = (_: Promise<void>) => {};
  const Late = () => {
    const [promise, setPromise] = useState<Promise<void>>();
    waitFor = setPromise;
    // Suspends the boundary that the list shares with it, which hides the list without taking its
    // state away.
    if (promise) use(promise);
    return null;
  };
  const source = new Orders(2000, 1);
  const { view } = await show(
    source,
    <>
      <PagedList source={source}>{draw}</PagedList>
      <Late />
    </>,
  );
  await settle();
  view.scrollBy(0, 600);
  await new Promise(requestAnimationFrame);
  // Comes one frame after the scroll, while the list may still be at work on it. The 100 ms below
  // outlast the 50 ms of hiding.
  waitFor(wait(50));
  await wait(100);
  expect(await drag(view, 20)).toMatch(/^Order \d+$/);
});

test("rows above that turn out higher than thought don't move what the shopper looks at", async () => {
  const { view } = await show(new Orders(2000, 1));
  await settle();
  view.scrollTo(0, 100_000);
  await settle();
  for (let i = 0; i < 10; i++) {
    // The first row that starts more than 100 pixels down the window; it is followed by its
    // element, not by its number.
    const row = [...view.querySelectorAll("p")].find(it => it.getBoundingClientRect().top > 100) as Element;
    const { top } = row.getBoundingClientRect();
    view.scrollBy(0, -150);
    await settle();
    // Scrolling up by 150 should move the row down by just as much: from 120 to 270, say, which
    // leaves 0 here. Rows above with a wrongly guessed height would add their error.
    expect(Math.abs(row.getBoundingClientRect().top - top - 150)).toBeLessThan(2);
  }
});

test("a covered page keeps its place", async () => {
  const { view, page } = await show(new Orders(2000, 1));
  await settle();
  view.scrollTo(0, 5000);
  await settle();
  const before = [view.scrollTop, view.textContent];
  // The browser skips what is inside while this holds, though the list stays mounted.
  page.style.contentVisibility = "hidden";
  await settle();
  page.style.contentVisibility = "";
  await settle();
  expect([view.scrollTop, view.textContent]).toEqual(before);
});

test.each([
  [100, 0],
  [200, 1],
])("content pulled down by %i pixels and let go refreshes %i times", async (distance, times) => {
  const { view, onRefresh } = await show(new Orders(15, 1));
  // A touchend carries no touches, since the finger has left by then.
  const touch = (type: string, clientY: number) => {
    const point = new Touch({ identifier: 1, target: view, clientY });
    view.dispatchEvent(new TouchEvent(type, { touches: type === "touchend" ? [] : [point], bubbles: true }));
  };
  touch("touchstart", 50);
  touch("touchmove", 50 + distance);
  touch("touchend", 0);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});

test("a list that couldn't be had is asked for again by who looks next", async () => {
  let isOut = true;
  class Late extends Orders {
    protected override async loadPage(pageIndex: number) {
      if (isOut) throw new Error("out of reach");
      return super.loadPage(pageIndex);
    }
  }
  const source = new Late(1, 1);
  const { unmount } = await show(source);
  await expect.poll(() => source.loadState).toBe("firstFailed");
  await unmount();
  // Changed while no list is drawn, so only drawing the same source again can set off the new
  // load.
  isOut = false;
  const { getByText } = await show(source);
  await expect.element(getByText("Order 0")).toBeVisible();
});

test.each([
  ["at its start has it begin anew, however much has come by itself", 0, 1],
  ["further down keeps their place", 3000, 0],
])("who comes back to a list after hours and stands %s", async (_, place, times) => {
  const asked: number[] = [];
  class Asked extends Orders {
    protected override loadPage(pageIndex: number) {
      asked.push(pageIndex);
      return super.loadPage(pageIndex);
    }
  }
  const { view } = await show(new Asked(10, 5));
  await settle();
  // The end of the first page is still near, so more has come without scrolling. The source is
  // thus past its first page, without which a long absence would change nothing.
  expect(asked.length).toBeGreaterThan(1);
  view.scrollTo(0, place);
  await settle();
  // From here on, only what the return sets off is counted.
  asked.length = 0;
  read(Absences).long++;
  read(Absences).end();
  await settle();
  // Later pages may follow by themselves, so only requests for page 1 tell that the list began
  // anew.
  expect(asked.filter(page => page === 1)).toHaveLength(times);
});

test("the keyboard refreshes too", async () => {
  const { onRefresh } = await show(new Orders(15, 1));
  await userEvent.keyboard("{Tab}{Enter}");
  expect(onRefresh).toHaveBeenCalledOnce();
});
