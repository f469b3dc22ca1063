import { CircleX } from "lucide-react";
import { observer } from "mobx-react-lite";
import { ThousandsFormatter } from "~/form/ThousandsFormatter";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { Fault } from "~/ui/form/Fault";
import { allOf, suggestionsFor } from "./faultOf";
import styles from "./PointsField.module.css";

interface Props {
  typed: number;
  balance: number;
  faultKey?: string;
  onChange: (points: number) => void;
}

/** How many points are to be exchanged. */
export const PointsField = observer(function PointsField({ typed, balance, faultKey, onChange }: Props) {
  const take = (amount: string) => onChange(Number(amount.replace(/\D/g, "")));
  return (
    <div className={styles.field}>
      <div className={styles.head}>
        <label htmlFor="points">{text("quill_point")}</label>
        <button type="button" onClick={() => onChange(allOf(balance))}>
          {text("use_all")}
        </button>
      </div>
      <div className={styles.row}>
        <input
          id="points"
          inputMode="numeric"
          autoComplete="off"
          maxLength={13}
          placeholder={text("input_point_to_exchange")}
          value={typed === 0 ? "" : formatPrice(typed)}
          aria-invalid={faultKey !== undefined}
          aria-describedby="points-fault"
          onChange={event => take(ThousandsFormatter.formatEditUpdate(event.target))}
        />
        {typed > 0 && (
          <button type="button" aria-label={text("delete")} onClick={() => onChange(0)}>
            <CircleX size={20} />
          </button>
        )}
      </div>
      <div id="points-fault">{faultKey && <Fault>{text(faultKey)}</Fault>}</div>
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
