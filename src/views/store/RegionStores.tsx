/*
 * Asks ListStore for the stores of one region that match the search text held in
 * ChooseStoreProvider, and draws them as StoreItem rows. Both callbacks go through to the rows
 * untouched, so choosing and confirming stay with the caller.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { EmptyListUI } from "~/ui/EmptyListUI";
import styles from "./RegionStores.module.css";
import { StoreItem } from "./StoreItem";

interface Props {
  region: number;
  onChoose: (storeId: number) => void;
  onConfirm: () => void;
}

/** The stores of one region that fit the search. */
export const RegionStores = observer(function RegionStores({ region, onChoose, onConfirm }: Props) {
  const stores = read(ListStore).getStoreByThreeRegion(region, read(ChooseStoreProvider).search);
  // An undefined result and an empty list both end here and look the same to the shopper.
  if (!stores?.length) {
    return (
      <div className={styles.empty}>
        <EmptyListUI titleKey="choose_store_empty" />
      </div>
    );
  }
  return (
    <ul className={styles.list}>
      {stores.map(store => (
        <li key={store.storeID}>
          <StoreItem store={store} onChoose={onChoose} onConfirm={onConfirm} />
        </li>
      ))}
    </ul>
  );
});
