import { followAttributionLinks } from "./attributionLinks";

/** Begins to take the shopper where pushes, messages and links lead. Each time the home shell starts, it is asked to. */
export function followOutside(): void {
  followAttributionLinks();
}
