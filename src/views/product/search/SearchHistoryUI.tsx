/*
 * Lists the `latest` searches of SearchProvider as buttons and renders nothing while there are
 * none. The text of a search doubles as its React key, so the same text must not stand in `latest`
 * twice.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { SearchProvider } from "~/provider/product/SearchProvider";
import styles from "./SearchHistoryUI.module.css";

/** What the shopper searched for last. A tap searches for it again. */
export const SearchHistoryUI = observer(function SearchHistoryUI(props: {
  onChoose: (keyword: string) => void;
}) {
  const { latest } = read(SearchProvider);
  if (latest.length === 0) return null;
  return (
    <ul className={styles.history}>
      {latest.map(keyword => (
        <li key={keyword}>
          <button type="button" onClick={() => props.onChoose(keyword)}>
            {keyword}
          </button>
        </li>
      ))}
    </ul>
  );
});
