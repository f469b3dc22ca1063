import { EmptyListUI } from "~/ui/EmptyListUI";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import type { PagedSource } from "~/ui/list/PagedSource";

interface Props {
  source: PagedSource<object>;
  /** Whether the shopper has searched for what it lists. */
  fromSearch?: boolean;
  /** Whether nothing tells that there are no more. */
  hasSilentEnd?: boolean;
}

/** Tells how a paged list of products stands. */
export function ProductLoadmoreIndicator({ source, fromSearch, hasSilentEnd }: Props) {
  return (
    <LoadMoreIndicator
      source={source}
      loadingTextKey="e_loadmore_loading"
      loadingMoreTextKey="e_loadmore_loading"
      errorTextKey="e_loadmore_error"
      finishedTextKey={hasSilentEnd ? null : "e_loadmore_finish"}
      empty={
        fromSearch ? (
          <EmptyListUI image="ui/result-empty" titleKey="e_loadmore_empty_from_search" />
        ) : (
          <EmptyListUI image="ui/noitem" titleKey="e_loadmore_empty" />
        )
      }
    />
  );
}
