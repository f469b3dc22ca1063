import { Bell, CircleUserRound, LayoutGrid, Store } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { FittedText } from "~/ui/FittedText";
import { pageId, tabId } from "~/ui/tabs/tabsContext";
import styles from "./CustomBottomNavigation.module.css";
import { NotiStatus } from "./NotiStatus";

interface Props {
  onSelect: (index: number) => void;
}

/** The bar with the five tabs of the home shell. */
export const CustomBottomNavigation = observer(function CustomBottomNavigation({ onSelect }: Props) {
  const navigation = read(NavigationProvider);
  const tap = (index: number) => {
    if (index !== navigation.tabIndex) onSelect(index);
    else if (index === 0) navigation.scrollTopHomePage(true);
  };

  return (
    <div className={styles.bar} role="tablist" data-one-size>
      <NavigationItem index={0} label={text("nav_home")} icon={<Logo />} onTap={tap} />
      <NavigationItem index={1} label={text("nav_category")} icon={<LayoutGrid size={22} />} onTap={tap} />
      <NavigationItem index={2} label={text("nav_brand_store")} icon={<Store size={22} />} onTap={tap} />
      <NavigationItem
        index={3}
        label={text("nav_noti")}
        icon={<Bell size={21} />}
        badge={<NotiStatus />}
        onTap={tap}
      />
      <NavigationItem
        index={4}
        label={text("nav_account")}
        icon={<CircleUserRound size={24} />}
        onTap={tap}
      />
    </div>
  );
});

/** The brand's name, in the colour of the other tabs' icons. */
function Logo() {
  return (
    <svg width={30} height={30} viewBox="0 0 32 32" fill="currentColor" aria-hidden="true">
      <path
        d="M3.2 12.28q4.04-1.01 8.07-.25l-7.31 8.45q3.78 1.63 7.82 0m4.16-4.67v2.4c0 2.01 1 2.9 2.52 2.9s2.52-.89 2.52-2.9v-2.4"
        fill="none"
        stroke="currentColor"
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <path d="M25.77 11.14c.63-2.77 5.05-1.76 4.42 1.01-.5 1.9-1.64 3.53-2.4 5.05-.75 1.26-2.4.88-2.4-.63 0-1.64 0-3.53.38-5.43m-1.95 9.97a1.83 1.83 0 1 0 3.66 0 1.83 1.83 0 1 0-3.66 0" />
    </svg>
  );
}

interface ItemProps {
  index: number;
  label: string;
  icon: ReactNode;
  badge?: ReactNode;
  onTap: (index: number) => void;
}

const NavigationItem = observer(function NavigationItem(props: ItemProps) {
  const { index, label, icon, badge, onTap } = props;
  const isActive = read(NavigationProvider).tabIndex === index;
  return (
    <button
      type="button"
      role="tab"
      id={tabId("home", index)}
      aria-selected={isActive}
      aria-controls={pageId("home", index)}
      className={styles.item}
      onClick={() => onTap(index)}
    >
      <span className={styles.icon}>
        {icon}
        {badge}
      </span>
      <span className={styles.label}>
        <FittedText>{label}</FittedText>
      </span>
    </button>
  );
});
