import type { ReactNode } from "react";
import styles from "./BannerHead.module.css";

/** The place of a tab's first banners, on the red of the bar above them. It leaves with the rest of the page. */
export function BannerHead({ children }: { children: ReactNode }) {
  return <div className={styles.head}>{children}</div>;
}
