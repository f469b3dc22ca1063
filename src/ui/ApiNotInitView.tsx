import styles from "./ApiNotInitView.module.css";
import { ConnectivityReconnect } from "./ConnectivityReconnect";

/** Stands in for a page's content while the device is not registered. */
export function ApiNotInitView() {
  return (
    <div className={styles.page}>
      <ConnectivityReconnect />
      <img src="/assets/images/ui/noitem.svg" width={100} alt="" />
    </div>
  );
}
