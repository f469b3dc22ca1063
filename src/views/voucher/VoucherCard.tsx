import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { MySeparator } from "~/ui/MySeparator";
import styles from "./VoucherCard.module.css";
import { VoucherChannelChip } from "./VoucherChannelChip";
import { VoucherRow } from "./VoucherRow";

interface Props {
  voucher: VoucherLoyalty;
  /** Runs for a tap beside the button. Without it, the card only tells. */
  onOpen?: () => void;
  button: string;
  /** Without it, the button is grey. */
  onPress?: () => void;
  /** What stands below the words. */
  children?: ReactNode;
}

/** A voucher in a list, with one thing to do about it. */
export const VoucherCard = observer(function VoucherCard(props: Props) {
  const { voucher, onOpen, button, onPress, children } = props;
  return (
    <article className={styles.card}>
      {onOpen && <button type="button" className={styles.open} aria-label={voucher.title} onClick={onOpen} />}
      <VoucherRow voucher={voucher} onCondition={onOpen}>
        {children}
      </VoucherRow>
      <MySeparator color="var(--border)" />
      <div className={styles.foot}>
        <VoucherChannelChip voucher={voucher} />
        <div className={styles.action}>
          <PrimaryButton disabled={!onPress} onPress={onPress}>
            {button}
          </PrimaryButton>
        </div>
      </div>
    </article>
  );
});
