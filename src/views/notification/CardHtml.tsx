import type { CSSProperties } from "react";
import type { CardElement } from "~/platform/engagementCards";
import { ServerHtml } from "~/ui/ServerHtml";
import styles from "./CardHtml.module.css";

interface Props {
  part: CardElement | undefined;
  /** After how many lines it is cut. */
  lines: number;
  isTitle?: boolean;
}

/** A text of a card. One that isn't there, or is empty, takes no space. */
export function CardHtml({ part, lines, isTitle }: Props) {
  if (!part?.content) return null;
  return (
    <div className={isTitle ? styles.title : styles.frame} style={{ "--lines": lines } as CSSProperties}>
      <ServerHtml html={part.content} className={styles.text} />
    </div>
  );
}
