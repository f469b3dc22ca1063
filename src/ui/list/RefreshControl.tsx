import { observer } from "mobx-react-lite";
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { Indicator } from "~/ui/Indicator";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import styles from "./RefreshControl.module.css";

/** How far the spinner must be pulled out. */
const FAR_ENOUGH = 60;

interface Props {
  view: RefObject<HTMLElement | null>;
  /** May give false, alone or among others, when something can't be had. The shopper is told. */
  onRefresh: () => Promise<unknown>;
}

/** The spinner that is pulled out of the top of a scroll view. The keyboard reaches a button in its place. */
export const RefreshControl = observer(function RefreshControl({ view, onRefresh }: Props) {
  const edge = useRef<HTMLDivElement>(null);
  const disc = useRef<HTMLDivElement>(null);
  const [isRefreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    try {
      const outcome = [await onRefresh()].flat();
      if (outcome.includes(false)) AppSnackBar.showFlushbar(text("load_error_message"));
    } finally {
      setRefreshing(false);
    }
  };
  const release = useEffectEvent((distance: number) => {
    if (distance >= FAR_ENOUGH && !isRefreshing) void refresh();
  });

  useEffect(() => {
    if (view.current && edge.current && disc.current) {
      return followPull(view.current, edge.current, disc.current, release);
    }
  }, [view]);

  return (
    <>
      <div ref={edge} className={styles.edge} />
      <div className={styles.control}>
        <button type="button" className={styles.button} onClick={refresh} disabled={isRefreshing}>
          {text("refresh")}
        </button>
        <div
          ref={disc}
          className={styles.disc}
          data-refreshing={isRefreshing || undefined}
          inert={!isRefreshing}
        >
          <Indicator radius={10} />
        </div>
      </div>
    </>
  );
});

/** Moves the disc with a finger that pulls the content down, and tells how far it was when it is let go. */
function followPull(
  view: HTMLElement,
  edge: Element,
  disc: HTMLElement,
  release: (distance: number) => void,
) {
  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  let start: Touch | undefined;
  let distance = 0;

  const moveTo = (target: number) => {
    distance = target;
    disc.style.setProperty("--pull", `${target}`);
  };
  // The browser leaves a pull at the top to us: it would report the finger's way too rarely while it scrolls.
  const top = new IntersectionObserver(
    changes => {
      view.style.touchAction = changes.at(-1)?.isIntersecting ? "pan-x pan-down pinch-zoom" : "";
    },
    { root: view },
  );
  top.observe(edge);
  view.addEventListener(
    "touchstart",
    ({ touches }) => {
      start = view.scrollTop <= 0 && touches.length === 1 ? touches[0] : undefined;
    },
    options,
  );
  view.addEventListener(
    "touchmove",
    ({ touches: [touch] }) => {
      if (!start) return;
      const way = touch.clientY - start.clientY;
      const isSwipe = distance === 0 && Math.abs(touch.clientX - start.clientX) > way;
      if (isSwipe) start = undefined;
      else moveTo(Math.min(Math.max(0, way / 2), FAR_ENOUGH * 1.3));
    },
    options,
  );
  for (const end of ["touchend", "touchcancel"]) {
    view.addEventListener(
      end,
      () => {
        if (end === "touchend") release(distance);
        moveTo(0);
      },
      options,
    );
  }
  return () => {
    listening.abort();
    top.disconnect();
  };
}
