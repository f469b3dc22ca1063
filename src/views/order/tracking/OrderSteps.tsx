import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { orderSteps, type TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import styles from "./OrderSteps.module.css";

/** How far an order is. */
export const OrderSteps = observer(function OrderSteps(props: { order: TrackingDetail; step: number }) {
  const { order, step } = props;
  const hasSteps = GlobalConfig.appInfo?.orderHistoryStatus === 1;
  return (
    <Section title={text("e_tracking_status")}>
      {hasSteps ? (
        <ol className={styles.steps}>
          {orderSteps.map((name, i) => (
            <li key={name} aria-current={i === step ? "step" : undefined}>
              {text(`e_tracking_${name}`)}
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
