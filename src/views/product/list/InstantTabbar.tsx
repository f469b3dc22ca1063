/*
 * Draws two buttons for the way of delivery. The choice itself lives with the parent: a tap only
 * reports the new value through onChange, and the pressed button follows from the isInstant that
 * comes back.
 */
import { text } from "~/locale/AppTranslations";
import styles from "./InstantTabbar.module.css";

const WAYS = [
  { isInstant: true, key: "e_instant_delivery_title", icon: "instant_delivery" },
  { isInstant: false, key: "e_standard_delivery_title", icon: "standard_delivery" },
];

interface Props {
  isInstant: boolean;
  /**
   * Called only when the choice changes; a tap on the button already pressed does nothing.
   */
  onChange: (isInstant: boolean) => void;
}

/** Chooses between what comes within the hour and what comes another day. */
export function InstantTabbar({ isInstant: chosen, onChange }: Props) {
  return (
    <div className={styles.bar}>
      {WAYS.map(({ isInstant, key, icon }) => (
        <button
          key={key}
          type="button"
          className={styles.tab}
          aria-pressed={isInstant === chosen}
          onClick={() => isInstant !== chosen && onChange(isInstant)}
        >
          <span className={styles.icon} style={{ maskImage: `url(/assets/images/ecommerce/${icon}.svg)` }} />
          {text(key)}
        </button>
      ))}
    </div>
  );
}
