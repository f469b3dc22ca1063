/*
 * Draws one tile for each entry of TILES, with a picture, a title and the number of orders in that
 * state as loaded by ECMHistoryCounterProvider. A press only reports the tile's tab number; the
 * parent decides where it leads.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMHistoryCounterProvider } from "~/provider/order/ECMHistoryCounterProvider";
import { useLoaded } from "~/ui/Loaded";
import styles from "./OrderShortcuts.module.css";

/**
 * The count names a field of the loaded counts, and "as const" keeps it a literal type for that
 * lookup. The tab is also the React key, so it must differ from tile to tile.
 */
const TILES = [
  { titleKey: "e_history_status_1", image: "confirm", tab: 1, count: "confirm" },
  { titleKey: "e_tracking_preparing", image: "dang-xu-ly", tab: 2, count: "processing" },
  { titleKey: "e_history_status_3", image: "dang-giao-hang", tab: 3, count: "delivering" },
] as const;

/** The orders that are under way, by how far they are. */
export const OrderShortcuts = observer(function OrderShortcuts({
  onOpen,
}: {
  onOpen: (tab: number) => void;
}) {
  const counts = useLoaded(read(ECMHistoryCounterProvider).orderCounting);
  return (
    <div className={styles.tiles}>
      {TILES.map(({ titleKey, image, tab, count }) => {
        // A guest gets 0 whatever the provider holds, and so does a member whose counts haven't
        // loaded. A 0 draws no badge.
        const number = GlobalConfig.isLogin ? (counts?.[count] ?? 0) : 0;
        return (
          <button key={tab} type="button" onClick={() => onOpen(tab)}>
            <span className={styles.picture}>
              <img src={`/assets/images/order_online/${image}.svg`} height={44} alt="" />
              {number > 0 && <b>{number}</b>}
            </span>
            {text(titleKey)}
          </button>
        );
      })}
    </div>
  );
});
