import { X } from "lucide-react";
import { type KeyboardEvent, useRef, useState } from "react";
import { capitalizeFirstOfEach } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { SearchRepository } from "~/repository/product/SearchRepository";
import styles from "./SearchInputAutoComplete.module.css";
import { useSuggestions } from "./useSuggestions";

interface Props {
  value: string;
  onChange: (value: string) => void;
  /** Gets what was typed and sent, or a suggestion that was chosen; an empty text ends the search. */
  onSubmit: (value: string) => void;
}

/** The search box. It completes what is typed into it. */
export function SearchInputAutoComplete({ value, onChange, onSubmit }: Props) {
  const input = useRef<HTMLInputElement>(null);
  const [isTyping, setTyping] = useState(false);
  const typed = isTyping ? value.trim() : "";
  const suggestions = useSuggestions(typed);

  const submit = (submitted: string) => {
    setTyping(false);
    input.current?.blur();
    onSubmit(submitted);
  };
  const choose = (suggestion: string) => {
    submit(suggestion);
    // The service learns from what is chosen.
    void SearchRepository.suggest(suggestion);
  };
  const type = (changed: string) => {
    setTyping(true);
    onChange(changed);
  };
  const clear = () => {
    setTyping(false);
    onSubmit("");
    input.current?.focus();
  };

  return (
    <search className={styles.search}>
      <input
        ref={input}
        // The page is opened to type.
        // biome-ignore lint/a11y/noAutofocus: nothing stands before it but the way back
        autoFocus
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        className={styles.input}
        placeholder={text("hint_text_search")}
        aria-label={text("hint_text_search")}
        value={value}
        onChange={event => type(event.target.value)}
        onKeyDown={(event: KeyboardEvent) => event.key === "Enter" && submit(value)}
      />
      {value && (
        <button type="button" className={styles.clear} aria-label={text("delete")} onClick={clear}>
          <X size={18} />
        </button>
      )}
      {suggestions.length > 0 && (
        <ul className={styles.suggestions}>
          {suggestions.map(suggestion => (
            <li key={suggestion}>
              {/* The box keeps the focus until the tap is through. */}
              <button
                type="button"
                onPointerDown={event => event.preventDefault()}
                onClick={() => choose(suggestion)}
              >
                <Highlighted part={typed}>{suggestion}</Highlighted>
              </button>
            </li>
          ))}
        </ul>
      )}
    </search>
  );
}

/** A text in which what was typed stands out. */
function Highlighted({ part, children }: { part: string; children: string }) {
  const [first, ...rest] = children.split(part);
  return (
    <>
      {first}
      {rest.map((after, i) => (
        <span key={i}>
          <b>{capitalizeFirstOfEach(part)}</b>
          {after}
        </span>
      ))}
    </>
  );
}
