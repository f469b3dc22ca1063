import type { ReactNode } from "react";
import { ECMIcon } from "~/views/cart/ECMIcon";
import styles from "./AppBarV2.module.css";
import { SearchAppBar } from "./SearchAppBar";
import { StoreBar } from "./StoreBar";

interface Props {
  screen: string;
  /** What tells where the shopper buys or is served, in place of the store. */
  place?: ReactNode;
  /** What stands before the search. */
  start?: ReactNode;
}

/** The red bar on top of the shop's tabs: the store, the search and the cart. */
export function AppBarV2({ screen, place = <StoreBar screen={screen} />, start }: Props) {
  return (
    <header className={styles.bar}>
      {place}
      <div className={styles.row}>
        {start && <div className={styles.start}>{start}</div>}
        <SearchAppBar screen={screen} />
        <ECMIcon source={screen} />
      </div>
    </header>
  );
}
