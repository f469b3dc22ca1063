import type { ReactNode } from "react";
import { dong } from "~/locale/format";
import styles from "./TotalAndButton.module.css";

interface Props {
  label: string;
  /** In dong. */
  total: number;
  /** The button that leads on. */
  children: ReactNode;
}

/** What there is to pay, beside the way on. */
export function TotalAndButton({ label, total, children }: Props) {
  return (
    <div className={styles.total}>
      <p>
        {label}
        <b>{dong(total)}</b>
      </p>
      {children}
    </div>
  );
}
