import { CircleAlert, CircleCheck, Info, TriangleAlert } from "lucide-react";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "~/ui/button/LinkButton";
import styles from "./StatusBox.module.css";
import { shippingFeeInfoDialog } from "./shippingFeeInfoDialog";

const icons = { good: CircleCheck, warning: CircleAlert, bad: TriangleAlert };

interface Props {
  state: keyof typeof icons;
  children: ReactNode;
  /** Whether a tap explains what the store's deliveries cost. */
  hasInfo?: boolean;
}

/** Says in a line how something stands. */
export function StatusBox({ state, children, hasInfo }: Props) {
  const Icon = icons[state];
  return (
    <div className={styles[state]}>
      <Icon size={18} />
      <span>{children}</span>
      {hasInfo && <InfoButton />}
    </div>
  );
}

/** Says that something couldn't be had, and tries again. */
export function RetryBox({ onPress }: { onPress: () => void }) {
  return (
    <StatusBox state="warning">
      {text("some_thing_wrong")} <LinkButton onPress={onPress}>{text("retry")}</LinkButton>
    </StatusBox>
  );
}

/** Explains what the store's deliveries cost. */
export function InfoButton() {
  return (
    <button
      type="button"
      className={styles.info}
      aria-label={text("e_condition_box_title")}
      onClick={() => shippingFeeInfoDialog()}
    >
      <Info size={16} />
    </button>
  );
}
