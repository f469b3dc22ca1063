import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { SearchRepository } from "~/repository/product/SearchRepository";

/** Milliseconds after the last letter. */
const PAUSE = 200;

/** What the shopper may mean by what they have typed so far. */
export function useSuggestions(typed: string): string[] {
  const [found, setFound] = useState<{ typed: string; names: string[] }>();
  useEffect(() => {
    if (!typed) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      if (typed.length > 1) appAnalytics.logSearchEcommerce(typed);
      const names = await SearchRepository.suggest(typed);
      if (isCurrent) setFound({ typed, names: [...new Set(names)] });
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [typed]);
  // Those of the text before stay until the next ones are there.
  return typed && found ? found.names : [];
}
