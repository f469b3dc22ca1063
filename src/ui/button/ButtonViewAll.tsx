import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import styles from "./ButtonViewAll.module.css";

interface Props {
  onPress: () => void;
  textColor: string;
}

/** Leads from the first few of a list to all of them. */
export const ButtonViewAll = observer(function ButtonViewAll({ onPress, textColor }: Props) {
  const press = () => {
    appAnalytics.logViewMoreProductList();
    onPress();
  };
  return (
    <button type="button" className={styles.button} style={{ color: textColor }} onClick={press}>
      {text("view_all")}
      <ChevronRight size={20} />
    </button>
  );
});
