import type { ReactNode } from "react";
import styles from "./Section.module.css";

/** A part of an order's page under its title. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <section className={styles.section}>
      {title && <h2>{title}</h2>}
      {children}
    </section>
  );
}

/** A name, and what stands for it. */
export function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <p className={styles.row}>
      <span>{label}</span>
      <span>{children}</span>
    </p>
  );
}
