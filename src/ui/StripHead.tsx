import type { CSSProperties, ReactNode } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { ButtonViewAll } from "./button/ButtonViewAll";
import styles from "./StripHead.module.css";

interface Props {
  title: string;
  icon?: ReactNode;
  /** What stands behind the title. */
  extra?: ReactNode;
  /** Where it stands on a colour of its own. */
  textColor?: string;
  /** Leads from the first few to all of them. */
  onViewAll?: () => void;
}

/** The title over what goes from edge to edge of a page: a strip, a grid, banners. */
export function StripHead({ title, icon, extra, textColor, onViewAll }: Props) {
  const viewAll = () => {
    appAnalytics.logViewMoreProductList();
    onViewAll?.();
  };
  const colours = { color: textColor, "--link": textColor } as CSSProperties;
  return (
    <header className={styles.head} style={textColor ? colours : undefined}>
      <h2>
        {icon}
        {title}
      </h2>
      {extra}
      {onViewAll && <ButtonViewAll onPress={viewAll} />}
    </header>
  );
}
