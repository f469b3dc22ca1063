import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { SearchRepository } from "~/repository/product/SearchRepository";

/** Milliseconds after the last letter. */
const PAUSE = 200;

/** What the shopper may mean by what they have typed so far. */
export function useSuggestions(typed: string): string[] {
  // Those of the text before stay until the next ones are there.
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    if (!typed) return setNames([]);
    let isCurrent = true;
    const timer = setTimeout(async () => {
      if (typed.length > 1) appAnalytics.logSearchEcommerce(typed);
      const found = await SearchRepository.suggest(typed);
      if (isCurrent) setNames([...new Set(found)]);
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [typed]);
  return typed ? names : [];
}
