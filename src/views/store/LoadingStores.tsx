import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ListStore } from "~/provider/store/ListStore";
import { Indicator } from "~/ui/Indicator";
import styles from "./LoadingStores.module.css";

/** Stands in for the stores until they are there. After a failure the shopper can ask for them again. */
export const LoadingStores = observer(function LoadingStores({ onRetry }: { onRetry: () => void }) {
  return (
    <div className={styles.area}>
      <Indicator />
      {read(ListStore).storeList.status === "error" && (
        <>
          <p role="alert">{text("check_connect_and_retry")}</p>
          <button type="button" className={styles.retry} onClick={onRetry}>
            {text("retry")}
          </button>
        </>
      )}
    </div>
  );
});
