import styles from "./FittedText.module.css";

interface Props {
  children: string;
  /** Whether it may take several lines. Only a word that is too long then makes it smaller. */
  wraps?: boolean;
}

/** A text that gets smaller where its place is too narrow for it, and so is never cut off. */
export function FittedText({ children, wraps }: Props) {
  return (
    <span key={children} ref={fit} className={wraps ? styles.text : styles.line}>
      {children}
    </span>
  );
}

function fit(text: HTMLElement | null): void {
  if (!text) return;
  shrink(text);
  // Until its font is there, the text has another width.
  if (document.fonts.status === "loading") void document.fonts.ready.then(() => shrink(text));
}

/** The size is a share of the one around it: a phone with large text enlarges that one already. */
function shrink(text: HTMLElement): void {
  if (text.style.fontSize) text.style.fontSize = "";
  const { clientWidth, scrollWidth } = text;
  if (scrollWidth > clientWidth) text.style.fontSize = `${(100 * clientWidth) / scrollWidth}%`;
}
