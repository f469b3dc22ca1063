/*
 * Draws one address as a radio row with its place in the list, a badge if it is the default, and
 * buttons to edit and remove it. It keeps no state: each press goes to a callback, and the mark
 * comes back through isMarked. The two buttons stand beside the radio row and not inside it, so
 * pressing them doesn't mark the address too.
 */
import { Pencil, Trash2 } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { type Address, addressLine } from "~/model/address/Address";
import { RadioRow } from "~/ui/RadioRow";
import styles from "./AddressItem.module.css";

interface Props {
  address: Address;
  /** Counted from 1. */
  place: number;
  /**
   * Independent of address.isDefault, which only brings the badge.
   */
  isMarked: boolean;
  onMark: () => void;
  onEdit: () => void;
  onRemove: () => void;
}

/** An address of the member's book. */
export const AddressItem = observer(function AddressItem(props: Props) {
  const { address, place, isMarked, onMark, onEdit, onRemove } = props;
  // False becomes undefined so that React leaves the attribute out; a plain false would be written
  // as data-chosen="false".
  return (
    <div className={styles.item} data-chosen={isMarked || undefined}>
      <RadioRow isChosen={isMarked} onPress={onMark} detail={addressLine(address)}>
        <span className={styles.title}>
          {text("e_address")} {place}
          {address.isDefault && <span className={styles.badge}>{text("e_default_address")}</span>}
        </span>
      </RadioRow>
      <button type="button" aria-label={text("change")} onClick={onEdit}>
        <Pencil size={18} />
      </button>
      <button type="button" aria-label={text("delete")} onClick={onRemove}>
        <Trash2 size={18} />
      </button>
    </div>
  );
});
