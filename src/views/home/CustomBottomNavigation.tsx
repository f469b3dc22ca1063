/*
 * Draws the tabs at the bottom and tells the shell which one was tapped. The chosen tab lives in
 * the navigation provider: the bar reads it there but doesn't change it, and leaves that to
 * whoever gave `onSelect`.
 */
import { Bell, CircleUserRound, LayoutGrid, Store } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { FittedText } from "~/ui/FittedText";
import { Logo } from "~/ui/Logo";
import { pageId, tabId } from "~/ui/tabs/tabsContext";
import styles from "./CustomBottomNavigation.module.css";
import { NotiStatus } from "./NotiStatus";

interface Props {
  /**
   * Called for a tab other than the current one, never for a second tap on the same.
   */
  onSelect: (index: number) => void;
}

/** The bar with the five tabs of the home shell. */
export const CustomBottomNavigation = observer(function CustomBottomNavigation({ onSelect }: Props) {
  const navigation = read(NavigationProvider);
  const tap = (index: number) => {
    // With tab 3 open, a tap on 3 does nothing and one on 0 selects it. With tab 0 open, a tap on
    // 0 asks the home page to scroll to its top.
    if (index !== navigation.tabIndex) onSelect(index);
    else if (index === 0) navigation.scrollTopHomePage(true);
  };

  return (
    <div className={styles.bar} role="tablist" data-one-size>
      <NavigationItem index={0} label={text("nav_home")} icon={<Logo width={30} height={15} />} onTap={tap} />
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

interface ItemProps {
  /**
   * Ties the button to the panel with the same number through `tabId` and `pageId`, so it has to
   * match the order of the shell's pages.
   */
  index: number;
  label: string;
  icon: ReactNode;
  badge?: ReactNode;
  onTap: (index: number) => void;
}

/**
 * An observer of its own, as the bar reads `tabIndex` just when tapped. A change of tab redraws
 * the items and not the bar.
 */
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
