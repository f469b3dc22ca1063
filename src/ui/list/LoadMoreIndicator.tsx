/*
 * Turns the load state of a paged source into what is shown for it. It observes the source, so a
 * change of state draws it again. A failed state passes on a retry that calls the source's
 * loadData, and the state that follows from this picks the next case.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Indicator } from "~/ui/Indicator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./LoadMoreIndicator.module.css";
import type { PagedSource } from "./PagedSource";

interface Props {
  source: PagedSource<object>;
  loadingTextKey?: string;
  loadingMoreTextKey?: string;
  errorTextKey?: string;
  /** Null where nothing tells it. */
  finishedTextKey?: string | null;
  /** Stands in for an empty list. */
  empty?: ReactNode;
}

/** Tells at the end of a paged list how it stands; while the list is empty, it fills its place. */
export const LoadMoreIndicator = observer(function LoadMoreIndicator({
  source,
  loadingTextKey = "newsfeed_loadmore_loading_fullscreen",
  loadingMoreTextKey = "newsfeed_loadmore_loading_more_item",
  errorTextKey = "newsfeed_loadmore_error",
  finishedTextKey = "newsfeed_loadmore_no_more_item",
  empty = <EmptyListUI titleKey="k_empty" />,
}: Props) {
  // Asks for the failed page itself, since the source moves its page index on only when a page has
  // come.
  const retry = () => void source.loadData();
  switch (source.loadState) {
    // Also the state of a refresh that runs while older items are still in sight.
    case "idle":
      return null;
    case "loadingFirst":
      return (
        <div className={styles.full}>
          <Indicator />
          {text(loadingTextKey)}
        </div>
      );
    // Reached only with items in the list and a page after the first on its way.
    case "loadingMore":
      return (
        <div className={styles.line}>
          <Indicator radius={7.5} />
          {text(loadingMoreTextKey)}
        </div>
      );
    case "firstFailed":
      return (
        <div className={styles.full}>
          <SomethingWentWrong onPress={retry} messageKey={errorTextKey} />
        </div>
      );
    case "moreFailed":
      return <SomethingWentWrong onPress={retry} messageKey={errorTextKey} />;
    case "finished":
      // Null is handed on as it is, and React draws nothing for it.
      return finishedTextKey && <div className={styles.line}>{text(finishedTextKey)}</div>;
    case "empty":
      return <div className={styles.full}>{empty}</div>;
  }
});
