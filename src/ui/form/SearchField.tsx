import { Search } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { ClearButton } from "./ClearButton";
import styles from "./SearchField.module.css";

interface Props {
  /** What is looked for. */
  label: string;
  onSearch: (typed: string) => void;
  /** What the list is narrowed to. It may outlive the field, which then opens with it. */
  search: string;
  disabled?: boolean;
  onFocus?: () => void;
}

/** Narrows a list while the shopper types. */
export const SearchField = observer(function SearchField({ label, onSearch, search, ...input }: Props) {
  const field = useRef<HTMLInputElement>(null);
  const clear = () => {
    if (!field.current) return;
    field.current.value = "";
    onSearch("");
  };
  return (
    <div className={styles.frame}>
      <Search size={20} aria-hidden />
      <input
        {...input}
        ref={field}
        className={styles.input}
        defaultValue={search}
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        aria-label={label}
        placeholder={label}
        onChange={event => onSearch(event.target.value)}
        onKeyDown={event => event.key === "Enter" && event.currentTarget.blur()}
      />
      {search && <ClearButton field={field} onPress={clear} />}
    </div>
  );
});
