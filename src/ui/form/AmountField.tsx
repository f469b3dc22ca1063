import { observer } from "mobx-react-lite";
import { useId, useRef } from "react";
import { ThousandsFormatter } from "~/form/ThousandsFormatter";
import { formatPrice } from "~/locale/format";
import styles from "./AmountField.module.css";
import { ClearButton } from "./ClearButton";
import { Fault } from "./Fault";

interface Props {
  /** For a label elsewhere on the page. */
  id?: string;
  amount: number;
  onChange: (amount: number) => void;
  label: string;
  /** Shown while nothing is typed. */
  hint: string;
  /** What is wrong with the amount. */
  fault?: string;
  disabled?: boolean;
}

/** A field for a whole number, whose thousands are separated while it is typed. */
export const AmountField = observer(function AmountField(props: Props) {
  const { id, amount, onChange, label, hint, fault, disabled } = props;
  const field = useRef<HTMLInputElement>(null);
  const faultId = useId();
  const take = (typed: string) => onChange(Number(typed.replace(/\D/g, "")));
  return (
    <>
      <div className={styles.row}>
        <input
          ref={field}
          id={id}
          inputMode="numeric"
          autoComplete="off"
          maxLength={13}
          aria-label={label}
          placeholder={hint}
          disabled={disabled}
          value={amount === 0 ? "" : formatPrice(amount)}
          aria-invalid={fault !== undefined}
          aria-describedby={faultId}
          onChange={event => take(ThousandsFormatter.formatEditUpdate(event.target))}
        />
        {amount > 0 && !disabled && <ClearButton field={field} onPress={() => onChange(0)} />}
      </div>
      <div id={faultId}>{fault && <Fault>{fault}</Fault>}</div>
    </>
  );
});
