import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { channelOf } from "~/model/voucher/voucherFacts";
import styles from "./VoucherChannelChip.module.css";

/** Where a voucher can be used. */
export function VoucherChannelChip({ voucher }: { voucher: VoucherLoyalty }) {
  return <span className={styles.chip}>{channelOf(voucher)}</span>;
}
