import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { BuildErrorBoundary } from "~/ui/BuildErrorBoundary";
import { PageSpinner } from "~/ui/Indicator";
import type { Entry } from "./Entry";
import styles from "./EntryView.module.css";
import { EntryContext } from "./entryContext";
import { navigator, TRANSITION } from "./Navigator";
import { NotLoaded } from "./NotLoaded";

interface Props {
  entry: Entry;
  isTop: boolean;
  isHidden: boolean;
}

/** One page, dialog or sheet of the stack, with its transition. */
export const EntryView = observer(function EntryView({ entry, isTop, isHidden }: Props) {
  const { kind, state, options, isInPlace } = entry;
  const frame = useRef<HTMLDivElement>(null);
  useFocusWhile(isTop, frame);
  const { tapOutside = kind === "sheet" } = options;
  const closeOutside = () => tapOutside && navigator.close(entry);
  const dialog = { role: "dialog", "aria-modal": true, "aria-label": options.label };
  const Content = kind === "page" ? "main" : "div";
  const view = entry.view ?? (entry.fault && <NotLoaded {...entry.fault} />);

  return (
    <div
      ref={frame}
      {...(kind !== "page" && dialog)}
      tabIndex={-1}
      className={[styles.entry, styles[kind], styles[state], isInPlace && styles.inPlace].join(" ")}
      inert={!isTop}
      aria-hidden={!isTop}
      data-hidden={isHidden || undefined}
    >
      {kind !== "page" && (
        // biome-ignore lint/a11y: a tap beside it is one more way to close it, next to its buttons and the back button.
        <div className={styles.barrier} style={{ background: options.barrier }} onClick={closeOutside} />
      )}
      <EntryContext value={entry}>
        {view === undefined ? (
          <PageSpinner />
        ) : (
          <Drawn entry={entry}>
            <BuildErrorBoundary>
              <Content className={styles.content}>{view}</Content>
            </BuildErrorBoundary>
          </Drawn>
        )}
      </EntryContext>
    </div>
  );
});

/** Tells the navigator when the entry's content is on the screen. */
function Drawn({ entry, children }: { entry: Entry; children: ReactNode }) {
  useEffect(() => {
    const isStill = entry.isInPlace || matchMedia("(prefers-reduced-motion)").matches;
    const timer = setTimeout(() => navigator.settle(entry), isStill ? 0 : TRANSITION);
    return () => clearTimeout(timer);
  }, [entry]);
  return children;
}

/** Takes the focus to what lies on top: to what asks for it there or had it last, or to the page or dialog itself. */
function useFocusWhile(isTop: boolean, frame: React.RefObject<HTMLDivElement | null>) {
  const findLast = useRef<() => Element | null | undefined>(null);
  useEffect(() => {
    const element = frame.current;
    if (!isTop || !element) return;
    // The last one may be disabled by now.
    for (const next of [findLast.current?.(), element]) {
      if (next instanceof HTMLElement && !element.contains(document.activeElement))
        next.focus({ preventScroll: true });
    }
    const remember = () => {
      findLast.current = finderOf(document.activeElement);
    };
    remember();
    element.addEventListener("focusin", remember);
    return () => element.removeEventListener("focusin", remember);
  }, [isTop, frame]);
}

/** Finds a control again, or the one that has taken its place: of a stepper that which adds. */
function finderOf(control: Element | null) {
  const parent = control?.parentElement;
  const children: (Element | null)[] = [...(parent?.children ?? [])];
  const place = children.indexOf(control);
  return () => {
    if (control?.isConnected) return control;
    const next = parent?.children[place];
    return next?.matches("button") ? next : next?.querySelector("button:last-of-type");
  };
}
