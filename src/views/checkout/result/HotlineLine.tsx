import { Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { callPhone } from "~/platform/app";
import styles from "./HotlineLine.module.css";

interface Props {
  number: string;
  /** What stands before and behind the number. */
  before: string;
  behind: string;
}

/** Offers to call when something is unclear. */
export const HotlineLine = observer(function HotlineLine({ number, before, behind }: Props) {
  return (
    <button type="button" className={styles.line} onClick={() => callPhone(number)}>
      <Phone size={18} />
      <span>
        {before}
        <b>{number}</b>
        {behind}
      </span>
    </button>
  );
});
