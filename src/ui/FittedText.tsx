import styles from "./FittedText.module.css";

interface Props {
  children: string;
  /** Whether it may take several lines. Only a word that is too long then makes it smaller. */
  wraps?: boolean;
}

/**
 * A text that gets smaller where its place is too narrow for it, and so is never cut off. Those within an element with
 * `data-one-size` keep one size together.
 */
export function FittedText({ children, wraps }: Props) {
  return (
    <span key={children} ref={fit} className={wraps ? styles.text : styles.line}>
      {children}
    </span>
  );
}

function fit(text: HTMLElement | null): void {
  if (!text) return;
  void fitSoon(text);
  // Until its font is there, the text has another width.
  if (document.fonts.status === "loading") void document.fonts.ready.then(() => fitSoon(text));
}

// A phone that is turned, or shares its screen, has other widths.
addEventListener("resize", () => {
  for (const text of document.querySelectorAll<HTMLElement>(`.${styles.text}`)) void fitSoon(text);
});

/** Places whose texts are measured before the next frame, all of a place at once. */
const waiting = new Set<Element>();

async function fitSoon(text: HTMLElement): Promise<void> {
  const place = text.closest("[data-one-size]") ?? text;
  if (waiting.has(place)) return;
  waiting.add(place);
  await null;
  waiting.delete(place);
  if (text.clientWidth === 0) return fitWhenSeen(text);
  shrink(place === text ? [text] : [...place.querySelectorAll<HTMLElement>(`.${styles.text}`)]);
}

/** In a page that isn't drawn yet a text has no width. */
function fitWhenSeen(text: HTMLElement): void {
  const seen = new ResizeObserver(() => {
    if (text.clientWidth === 0 && text.isConnected) return;
    seen.disconnect();
    if (text.isConnected) void fitSoon(text);
  });
  seen.observe(text);
}

/** The size is a share of the one around it: a phone with large text enlarges that one already. */
function shrink(texts: HTMLElement[]): void {
  for (const { style } of texts) style.fontSize = "";
  const share = Math.min(...texts.map(({ clientWidth, scrollWidth }) => clientWidth / scrollWidth));
  for (const { style } of texts) if (share < 1) style.fontSize = `${100 * share}%`;
}
