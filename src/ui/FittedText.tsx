import styles from "./FittedText.module.css";

interface Props {
  children: string;
  /** Takes its place where it would get much smaller. */
  short?: string;
}

/** The size that all can read, in pixels. */
const SMALLEST = 11;
/** From which share of its size on a text is much smaller. */
const MUCH_SMALLER = 0.8;

/**
 * A text that gets smaller where its place is too narrow for it, and so is never cut off. Where that would make it too
 * small to read, it takes more lines instead. Those within an element with `data-one-size` keep one size together.
 */
export function FittedText({ children, short }: Props) {
  return (
    <span key={children} ref={fit} className={styles.text} data-full={children} data-short={short}>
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
  for (const text of texts) {
    text.style.fontSize = "";
    delete text.dataset.breaks;
    say(text, text.dataset.full);
  }
  if (shareOf(texts) < MUCH_SMALLER) for (const text of texts) say(text, text.dataset.short);
  const share = shareOf(texts);
  if (share >= 1) return;
  for (const text of texts) {
    const smallest = SMALLEST / Number.parseFloat(getComputedStyle(text).fontSize);
    text.style.fontSize = `${100 * Math.max(share, smallest)}%`;
  }
  for (const text of texts) if (text.scrollWidth > text.clientWidth + 1) text.dataset.breaks = "";
}

/** How much of their size lets all of them fit. */
function shareOf(texts: HTMLElement[]): number {
  return Math.min(...texts.map(({ clientWidth, scrollWidth }) => clientWidth / scrollWidth));
}

function say(text: HTMLElement, words: string | undefined): void {
  if (words && words !== text.textContent) text.textContent = words;
}
