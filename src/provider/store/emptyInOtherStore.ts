import { reaction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { PagedSource } from "~/ui/list/PagedSource";

/** Has a list that lives as long as the app begin anew in another store or language. */
export function emptyInOtherStore(source: PagedSource<object>): void {
  reaction(
    () => [GlobalConfig.storeId, GlobalConfig.languageCode].join("/"),
    () => source.empty(),
  );
}
