/*
 * Draws one store as a single button: name, distance, address and, where ListStore allows online
 * orders, a short shipping text. The row keeps no state of its own; whether it looks pressed comes
 * from ChooseStoreProvider, and taps are handed to the caller.
 */
import { MapPin, ShoppingCart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatDistance } from "~/locale/format";
import { SHIPPING_CONDITION_SHORT, type Store } from "~/model/store/Store";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import styles from "./StoreItem.module.css";

interface Props {
  store: Store;
  onChoose: (storeId: number) => void;
  /**
   * Runs on a double click. The browser has fired two clicks by then, so onChoose has already run
   * twice for this store.
   */
  onConfirm: () => void;
}

/** A store to choose with a tap, or to choose and confirm with two. */
export const StoreItem = observer(function StoreItem({ store, onChoose, onConfirm }: Props) {
  // A return request's store goes before the selected one. With 12 and 7, row 12 is pressed and
  // row 7 is not; with undefined and 7, row 7 is.
  const { returnRequestStoreId, selectedStoreId } = read(ChooseStoreProvider);
  return (
    <button
      type="button"
      className={styles.row}
      aria-pressed={store.storeID === (returnRequestStoreId ?? selectedStoreId)}
      onClick={() => onChoose(store.storeID)}
      onDoubleClick={onConfirm}
    >
      <MapPin className={styles.pin} aria-hidden />
      <span className={styles.name}>{store.name}</span>
      <Distance store={store} />
      <span className={styles.address}>{store.address}</span>
      {read(ListStore).enableOrderOnline(store.storeID) && (
        <span className={styles.online}>
          <ShoppingCart size={18} aria-hidden />
          {getShortDes(store)}
        </span>
      )}
    </button>
  );
});

const Distance = observer(function Distance({ store: { distance = 0 } }: { store: Store }) {
  // A store without a distance counts as 0 and shows none. While appInfo is missing, the status
  // check fails and a positive distance is shown.
  if (GlobalConfig.appInfo?.distanceLabelStatus === 0 || distance <= 0) return null;
  return <span className={styles.distance}>{formatDistance(distance)}</span>;
});

/**
 * The constant doubles as a translation key; a different value is shown as it came.
 */
function getShortDes({ shippingConditionShort }: Store): string {
  return shippingConditionShort === SHIPPING_CONDITION_SHORT
    ? text(SHIPPING_CONDITION_SHORT)
    : shippingConditionShort;
}
