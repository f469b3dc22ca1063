import type { ReactNode } from "react";
import { ButtonViewAll } from "~/ui/button/ButtonViewAll";
import styles from "./Slider.module.css";

interface Props {
  title: string;
  icon?: ReactNode;
  /** What stands behind the title. */
  extra?: ReactNode;
  /** Where it stands on a colour of its own. */
  textColor?: string;
  /** Without it there are no products, and no row to keep the place of. */
  onViewAll?: () => void;
  /** A row of products, or what keeps its place. */
  children: ReactNode;
}

/** A row of products under its title, with the way to all of them. */
export function Slider({ title, icon, extra, textColor, onViewAll, children }: Props) {
  return (
    <section className={styles.slider}>
      <header className={styles.bar}>
        <h2 className={styles.title} style={{ color: textColor }}>
          {icon}
          {title}
        </h2>
        {extra}
        {onViewAll && <ButtonViewAll textColor={textColor ?? "var(--link)"} onPress={onViewAll} />}
      </header>
      <div className={onViewAll ? styles.place : styles.empty}>{children}</div>
    </section>
  );
}
