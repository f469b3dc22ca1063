import { ServerWords } from "~/ui/ServerWords";
import styles from "./Fault.module.css";

/** Says below a field what is wrong with it, in words of ours or of the back end. */
export function Fault({ children }: { children: string }) {
  return (
    <div role="alert">
      <ServerWords className={styles.fault}>{children}</ServerWords>
    </div>
  );
}
