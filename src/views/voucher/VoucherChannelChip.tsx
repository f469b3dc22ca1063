/*
 * Turns the o2o value of a voucher into a translated label.
 */
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import styles from "./VoucherChannelChip.module.css";

/** Where a voucher can be used. */
export function VoucherChannelChip({ voucher: { o2o } }: { voucher: VoucherLoyalty }) {
  // 0 is online and 1 is both; whatever else comes, undefined included, reads as in store.
  const key = o2o === 0 ? "voucher_online" : o2o === 1 ? "voucher_online_and_store" : "voucher_in_store";
  return <span className={styles.chip}>{text(key)}</span>;
}
