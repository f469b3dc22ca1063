/*
 * Draws the point icon with the number of points beside it, or the word for collecting where that
 * number isn't above 0.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { pointsOf } from "~/locale/format";
import styles from "./PointPrice.module.css";

/** What a voucher costs, if it does. */
export const PointPrice = observer(function PointPrice({ points }: { points: number }) {
  return (
    <span className={styles.price}>
      <img src="/assets/images/voucher/point.svg" width={20} height={20} alt="" />
      {points > 0 ? pointsOf(points) : text("collect")}
    </span>
  );
});
