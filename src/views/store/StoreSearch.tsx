/*
 * Feeds what is typed to ChooseStoreProvider, whose search text the region lists filter by. The
 * input is uncontrolled: the browser holds its text, and React learns of it through the change
 * event. Enter takes the focus away and submits nothing, as the list has already followed each
 * change.
 */
import { CircleX, Search } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import styles from "./StoreSearch.module.css";

/** Narrows the store lists. What was searched for before still holds when the picker opens again, until it is cleared. */
export const StoreSearch = observer(function StoreSearch() {
  const choice = read(ChooseStoreProvider);
  const field = useRef<HTMLInputElement>(null);
  const clear = () => {
    // The ref is null while the input isn't mounted.
    if (!field.current) return;
    // With no value prop on the input, the text has to be emptied by hand through the ref.
    field.current.value = "";
    field.current.focus();
    // Setting the value from code fires no change event, so the provider must be told separately.
    choice.setText("");
  };

  return (
    <div className={styles.field}>
      <Search size={20} aria-hidden />
      <input
        ref={field}
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        aria-label={text("choose_store_search")}
        placeholder={text("choose_store_search")}
        onChange={event => choice.setText(event.target.value)}
        onFocus={() => appAnalytics.logUsingChooseStore("Stores_list_search")}
        onKeyDown={event => event.key === "Enter" && event.currentTarget.blur()}
      />
      {choice.search !== "" && (
        <button
          type="button"
          aria-label={text("delete")}
          // The field keeps the focus, and the phone its keyboard.
          onMouseDown={event => event.preventDefault()}
          onClick={clear}
        >
          <CircleX size={20} />
        </button>
      )}
    </div>
  );
});
