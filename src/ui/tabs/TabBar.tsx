import { type CSSProperties, type KeyboardEvent, type ReactNode, useEffect, useRef } from "react";
import { textOn } from "~/core/utility";
import { useFirstFrame } from "~/ui/useFirstFrame";
import styles from "./TabBar.module.css";
import { pageId, tabId, useTabs } from "./tabsContext";

interface Props {
  /** What stands on each tab. */
  tabs: ReactNode[];
  /** What assistive technology calls the bar. */
  label?: string;
  /** A line under the selected tab, or every tab filled with its colour. */
  look?: "line" | "filled";
  /** The fill of the selected tab; for a line, its colour and that of the label. */
  selectedColour?: string;
  /** The fill of the other tabs; for a line, the colour of their labels. */
  colour?: string;
  /** Runs on a tap only, before the tab is selected. */
  onTap?: (index: number) => void;
  /** Its rules reach the tabs as `[role="tab"]` and the selected one as `[aria-selected="true"]`. */
  className?: string;
}

/** A row of tabs that fills its width, and scrolls when they need more. */
export function TabBar({ tabs, label, look = "line", selectedColour, colour, onTap, className }: Props) {
  const { id, index, select } = useTabs();
  const bar = useRef<HTMLDivElement>(null);
  const isFirstFrame = useFirstFrame();
  useEffect(() => {
    if (!isFirstFrame) showTab(bar.current, index);
  }, [index, isFirstFrame]);

  const tap = (tapped: number) => {
    onTap?.(tapped);
    select(tapped);
  };
  const moveFocus = (event: KeyboardEvent) => {
    const target = { ArrowLeft: index - 1, ArrowRight: index + 1, Home: 0, End: tabs.length - 1 }[event.key];
    if (target === undefined) return;
    event.preventDefault();
    const next = (target + tabs.length) % tabs.length;
    select(next);
    document.getElementById(tabId(id, next))?.focus({ preventScroll: true });
  };

  const colours = {
    "--tab": colour,
    "--tab-text": textOn(colour),
    "--tab-selected": selectedColour,
    "--tab-selected-text": textOn(selectedColour),
  };
  return (
    <div
      ref={bar}
      role="tablist"
      aria-label={label}
      className={[styles.bar, styles[look], className].join(" ")}
      style={colours as CSSProperties}
      onKeyDown={moveFocus}
    >
      {tabs.map((tab, i) => (
        <button
          key={i}
          type="button"
          role="tab"
          id={tabId(id, i)}
          aria-controls={pageId(id, i)}
          aria-selected={i === index}
          tabIndex={i === index ? 0 : -1}
          className={styles.tab}
          onClick={() => tap(i)}
        >
          {tab}
        </button>
      ))}
    </div>
  );
}

/** Brings a tab to the middle of a bar that is wider than the screen; scrolls nothing else. */
function showTab(bar: HTMLElement | null, index: number) {
  const tab = bar?.children[index];
  if (!bar || !(tab instanceof HTMLElement)) return;
  const left = tab.offsetLeft - (bar.clientWidth - tab.offsetWidth) / 2;
  bar.scrollTo({ left, behavior: "smooth" });
}
