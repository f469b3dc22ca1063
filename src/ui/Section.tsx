import type { ReactNode } from "react";
import styles from "./Section.module.css";

interface Props {
  title?: ReactNode;
  /** What stands at the end of the title's line. */
  action?: ReactNode;
  /** Names it to those who lead the shopper there. */
  id?: string;
  children: ReactNode;
}

/** A part of a page under its title. */
export function Section({ title, action, id, children }: Props) {
  return (
    <section id={id} className={styles.section}>
      {title && <SectionHead title={title} action={action} />}
      {children}
    </section>
  );
}

/** The title of a part of a page, and what stands at the end of its line. */
export function SectionHead({ title, action }: Pick<Props, "title" | "action">) {
  return (
    <div className={styles.head}>
      <h2>{title}</h2>
      {action}
    </div>
  );
}

/** A name, and what stands for it. */
export function Row({ label, children }: { label: ReactNode; children: ReactNode }) {
  return (
    <p className={styles.row}>
      <span>{label}</span>
      <span>{children}</span>
    </p>
  );
}
