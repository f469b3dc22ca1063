import { ECMIcon } from "~/views/cart/ECMIcon";
import styles from "./AppBarV2.module.css";
import { SearchAppBar } from "./SearchAppBar";
import { StoreBar } from "./StoreBar";

/** The red bar on top of the shop's tabs: the store, the search and the cart. */
export function AppBarV2({ screen }: { screen: string }) {
  return (
    <header className={styles.bar}>
      <StoreBar screen={screen} />
      <div className={styles.row}>
        <SearchAppBar screen={screen} />
        <ECMIcon source={screen} />
      </div>
    </header>
  );
}
