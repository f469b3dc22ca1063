/*
 * Draws the road that `roadOf` gives for a step as a numbered list, and below it why the order was
 * called off, if that is known. A remote switch can replace all this with one fixed text.
 */
import { Check, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { roadOf } from "../roadOf";
import styles from "./OrderSteps.module.css";

const SIGNS = { done: <Check size={16} />, calledOff: <X size={16} /> };

/** How far an order is. */
export const OrderSteps = observer(function OrderSteps(props: { order: TrackingDetail; step: number }) {
  // The step comes apart from the order, because a push message can be ahead of the status in the
  // loaded order.
  const { order, step } = props;
  const hasSteps = remoteSwitches.isOn("orderHistoryStatus");
  // Steps without a sign show their place in the list. At the third of five, the first two have a
  // check and the others read 3, 4 and 5.
  return (
    <Section title={text("e_tracking_status")}>
      {hasSteps ? (
        <ol className={styles.steps}>
          {roadOf(step, order.isPickup).map(({ label, isHere, sign }, i) => (
            <li key={label} data-sign={sign} aria-current={isHere ? "step" : undefined}>
              <span>{sign ? SIGNS[sign] : i + 1}</span>
              {label}
            </li>
          ))}
        </ol>
      ) : (
        <b>{text("e_history_status_1")}</b>
      )}
      {hasSteps && order.reasonCancel && (
        <p>
          <b>{text("e_reason_cancel_order")}</b>
          <br />
          {order.reasonCancel}
        </p>
      )}
    </Section>
  );
});
