/*
 * Lays out a voucher's picture beside its title, description and expiry line, for use inside a
 * larger card. It keeps no state and decides nothing about the voucher; the surrounding card
 * supplies the way to the conditions and whatever stands below.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { pictureOf } from "~/model/voucher/voucherFacts";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./VoucherRow.module.css";
import { expiryLine } from "./voucherTexts";

interface Props {
  voucher: VoucherLoyalty;
  /** Without it, there is no way to its conditions. */
  onCondition?: () => void;
  /** What stands below its words. */
  children?: ReactNode;
}

/** What a list says of a voucher. */
export const VoucherRow = observer(function VoucherRow({ voucher, onCondition, children }: Props) {
  // The button for the conditions shares a line with the expiry, and the children follow below it
  // in the same column as the words.
  return (
    <div className={styles.row}>
      <div className={styles.picture}>
        <CustomNetworkImage image={pictureOf(voucher)} fit="cover" />
      </div>
      <div className={styles.words}>
        <h2>{voucher.title}</h2>
        <p>{voucher.description}</p>
        <div className={styles.line}>
          {expiryLine(voucher)}
          {onCondition && (
            <button type="button" onClick={onCondition}>
              {text("condition")}
            </button>
          )}
        </div>
        {children}
      </div>
    </div>
  );
});
