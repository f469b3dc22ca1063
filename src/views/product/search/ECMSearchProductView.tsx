/*
 * Keeps two texts apart: what stands in the box and what was last submitted. Typing changes the
 * first alone, so the results stay as they are until a submit sets both. While the submitted text
 * is empty, the history and the sliders take the place of the results.
 */
import { ArrowLeft } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { SearchProvider } from "~/provider/product/SearchProvider";
import { SearchRepository } from "~/repository/product/SearchRepository";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import { ECMProductsLoadMoreList } from "../list/ECMProductsLoadMoreList";
import { SearchViewSliders } from "../slider/SearchViewSliders";
import styles from "./ECMSearchProductView.module.css";
import { SearchHistoryUI } from "./SearchHistoryUI";
import { SearchInputAutoComplete } from "./SearchInputAutoComplete";

/** Finds products by what the shopper types. Until then it offers earlier searches and some products. */
export const ECMSearchProductView = observer(function ECMSearchProductView() {
  const [typed, setTyped] = useState("");
  /** What the results are for. */
  const [keyword, setKeyword] = useState("");

  const search = (submitted: string) => {
    // Trimming comes before the check for an empty keyword, so a text of two spaces becomes "" and
    // brings the history back instead of searching for blanks. Clearing the box submits "" and
    // takes the same path.
    const words = submitted.trim();
    setTyped(words);
    setKeyword(words);
    void read(SearchProvider).setHistoryKeyword(words);
  };
  // A suggestion chosen in the box is reported by the box itself. A tap on the history bypasses
  // the box, so the report has to be made here.
  const searchAgain = (earlier: string) => {
    search(earlier);
    // The service learns from what is chosen.
    void SearchRepository.suggest(earlier);
  };

  return (
    <>
      <PageTitle>{text("hint_text_search")}</PageTitle>
      <header className={styles.bar}>
        <button
          type="button"
          className={styles.back}
          aria-label={text("go_back")}
          onClick={() => navigator.back()}
        >
          <ArrowLeft />
        </button>
        <SearchInputAutoComplete value={typed} onChange={setTyped} onSubmit={search} />
      </header>
      {keyword ? (
        <ECMProductsLoadMoreList search={keyword} />
      ) : (
        <ScrollView isWide>
          <SearchHistoryUI onChoose={searchAgain} />
          <SearchViewSliders />
        </ScrollView>
      )}
    </>
  );
});
