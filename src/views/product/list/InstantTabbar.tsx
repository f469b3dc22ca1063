import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./InstantTabbar.module.css";

const WAYS = [
  { isInstant: true, key: "e_instant_delivery_title", icon: "instant_delivery" },
  { isInstant: false, key: "e_standard_delivery_title", icon: "standard_delivery" },
];

interface Props {
  startsInstant?: boolean;
  onChange: (isInstant: boolean) => void;
}

/** Chooses between what comes within the hour and what comes another day. */
export function InstantTabbar({ startsInstant = false, onChange }: Props) {
  const [chosen, setChosen] = useState(startsInstant);
  const choose = (isInstant: boolean) => {
    if (isInstant === chosen) return;
    setChosen(isInstant);
    onChange(isInstant);
  };
  return (
    <div className={styles.bar}>
      {WAYS.map(({ isInstant, key, icon }) => (
        <button
          key={key}
          type="button"
          className={styles.tab}
          aria-pressed={isInstant === chosen}
          onClick={() => choose(isInstant)}
        >
          <span className={styles.icon} style={{ maskImage: `url(/assets/images/ecommerce/${icon}.svg)` }} />
          {text(key)}
        </button>
      ))}
    </div>
  );
}
