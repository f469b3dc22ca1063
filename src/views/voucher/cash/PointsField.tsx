/*
 * Draws the input for an amount of points, with a button for the whole balance above it and quick
 * picks below. It keeps no state: each of the three ways of choosing hands a number to onChange,
 * and the parent gives it back as typed.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { AmountField } from "~/ui/form/AmountField";
import { allOf, suggestionsFor } from "./faultOf";
import styles from "./PointsField.module.css";

interface Props {
  id: string;
  typed: number;
  balance: number;
  /**
   * Words ready to be shown, not the key that faultOf returns: RedeemCashCouponView translates it
   * first.
   */
  fault?: string;
  onChange: (points: number) => void;
}

/** How many points are to be exchanged. */
export const PointsField = observer(function PointsField(props: Props) {
  const { id, typed, balance, fault, onChange } = props;
  return (
    <div className={styles.field}>
      <div className={styles.head}>
        {text("quill_point")}
        <button type="button" onClick={() => onChange(allOf(balance))}>
          {text("use_all")}
        </button>
      </div>
      <AmountField
        id={id}
        amount={typed}
        onChange={onChange}
        label={text("quill_point")}
        hint={text("input_point_to_exchange")}
        fault={fault}
      />
      <div className={styles.suggestions}>
        {suggestionsFor(typed, balance).map(amount => (
          <button key={amount} type="button" onClick={() => onChange(amount)}>
            {formatPrice(amount)}
          </button>
        ))}
      </div>
    </div>
  );
});
