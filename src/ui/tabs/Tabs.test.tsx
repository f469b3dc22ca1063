/*
 * Drives a TabBar and TabPages inside one Tabs, whose index the test component holds as a page of
 * the app would. Keys, taps and scrolling all end in setIndex, and the tests check that bar and
 * pages follow it.
 */
import { useState } from "react";
import { expect, test } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { TabBar } from "./TabBar";
import { TabPages } from "./TabPages";
import { Tabs } from "./Tabs";

const regions = ["North", "Centre", "South"];

function Regions({ first = 0 }) {
  const [index, setIndex] = useState(first);
  return (
    <div style={{ display: "flex", flexDirection: "column", width: 300, height: 200 }}>
      <Tabs index={index} onSelect={setIndex}>
        <TabBar tabs={regions} />
        <TabPages>
          {regions.map(region => (
            <input key={region} aria-label={`Search ${region}`} />
          ))}
        </TabPages>
      </Tabs>
    </div>
  );
}

test("opens on its tab, and the arrow keys go round", async () => {
  const screen = await render(<Regions first={2} />);
  await expect.element(screen.getByRole("tabpanel", { name: "South" })).toBeInViewport({ ratio: 0.9 });

  // The click puts the focus on the tab, without which the bar would get no key. From index 2 the
  // right arrow asks for 3, and (3 + 3) % 3 is 0, which is North.
  await screen.getByRole("tab", { name: "South" }).click();
  await userEvent.keyboard("{ArrowRight}");
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveFocus();
  await expect.element(screen.getByRole("tabpanel", { name: "North" })).toBeInViewport({ ratio: 0.9 });
});

test("a swipe selects the tab of the page that it brings, and a left page keeps its state", async () => {
  const screen = await render(<Regions />);
  await screen.getByLabelText("Search North").fill("Hà Nội");
  // Pages are made lazily, so only the one in sight has its input yet.
  expect(screen.container.querySelectorAll("input")).toHaveLength(1);

  const frame = screen.getByRole("tabpanel", { name: "North" }).element().parentElement;
  // 300 is the width of the frame, so this scrolls by exactly one page.
  frame?.scrollTo({ left: 300, behavior: "smooth" });
  await expect.element(screen.getByRole("tab", { name: "Centre" })).toHaveAttribute("aria-selected", "true");
  await expect.element(screen.getByLabelText("Search Centre")).toBeInViewport();

  await screen.getByRole("tab", { name: "North" }).click();
  // The input is uncontrolled: its text would be lost if the page had been unmounted meanwhile.
  await expect.element(screen.getByLabelText("Search North")).toHaveValue("Hà Nội");
  await expect.element(screen.getByLabelText("Search North")).toBeInViewport();
});
