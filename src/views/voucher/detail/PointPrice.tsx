import { formatPoints } from "../voucherTexts";
import styles from "./PointPrice.module.css";

/** What a voucher costs. */
export function PointPrice({ points }: { points: number }) {
  return (
    <span className={styles.price}>
      <img src="/assets/images/voucher/point.svg" width={20} height={20} alt="" />
      {formatPoints(points)} PTS
    </span>
  );
}
