import type { ComponentProps, ReactNode } from "react";
import { StripHead } from "~/ui/StripHead";
import styles from "./Slider.module.css";

interface Props extends ComponentProps<typeof StripHead> {
  /** A row of products, or what keeps its place. Without a way to all of them there are none, and no row. */
  children: ReactNode;
}

/** A row of products under its title, with the way to all of them. */
export function Slider({ children, ...head }: Props) {
  return (
    <section className={styles.slider}>
      <StripHead {...head} />
      <div className={head.onViewAll ? styles.place : styles.empty}>{children}</div>
    </section>
  );
}
