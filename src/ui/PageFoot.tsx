import type { ReactNode } from "react";
import styles from "./PageFoot.module.css";

/**
 * The lower end of a page or a sheet, mostly its button. It follows the last thing that is in a form or another part
 * that scrolls, and never leaves the screen; behind a list of its own, it stands at the foot. Messages keep off it.
 */
export function PageFoot({ children }: { children: ReactNode }) {
  return <div className={styles.foot}>{children}</div>;
}
