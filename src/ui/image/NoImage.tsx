import { Shapes } from "lucide-react";
import type { CSSProperties } from "react";
import styles from "./NoImage.module.css";

/** Keeps the place of a picture that can't be had. */
export function NoImage({ alt, style }: { alt: string; style: CSSProperties }) {
  return (
    <span className={styles.box} style={style} {...(alt && { role: "img", "aria-label": alt })}>
      <Shapes color="var(--primary)" />
    </span>
  );
}
