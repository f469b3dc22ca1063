/*
 * Puts a checkbox, the shared VoucherRow and a round mark together for one voucher. The selection
 * lives in VoucherSelectableProvider, which also decides whether the box is enabled.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { VoucherSelectableProvider } from "~/provider/voucher/VoucherSelectableProvider";
import { RadioMark } from "~/ui/RadioMark";
import { showCondition } from "../VoucherCondition";
import { VoucherRow } from "../VoucherRow";
import styles from "./SelectableVoucher.module.css";

/** A voucher that can be chosen for the cart, unless another one excludes it. */
export const SelectableVoucher = observer(function SelectableVoucher({
  voucher,
}: {
  voucher: VoucherLoyalty;
}) {
  const provider = read(VoucherSelectableProvider);
  // One flag drives the box and the mark, and its opposite is what a change asks for. The box is
  // controlled, so it changes when the provider does and not by the tap itself.
  const isSelected = provider.isSelected(voucher);
  return (
    <div className={styles.card}>
      <input
        type="checkbox"
        className={styles.choose}
        aria-label={voucher.title}
        checked={isSelected}
        disabled={!provider.isSelectable(voucher)}
        onChange={() => provider.selectCoupon(voucher, !isSelected)}
      />
      <VoucherRow voucher={voucher} onCondition={() => showCondition(voucher)} />
      <RadioMark isChosen={isSelected} />
    </div>
  );
});
