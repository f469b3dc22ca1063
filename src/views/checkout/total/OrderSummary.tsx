/*
 * Lays out the sum of the order from values that the providers have already calculated: products,
 * delivery, discounts and total. Nothing is added up here, so a new kind of charge has to be in
 * the total of OrderPrices as well as in a row. The rows are observers of those providers and
 * follow changes made elsewhere in the checkout, such as points being applied.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { Row, Section } from "~/ui/Section";
import styles from "./OrderSummary.module.css";

/** What the order comes to, and why. */
export const OrderSummary = observer(function OrderSummary() {
  const { hasDeliveryFee, voucherDiscount, total } = read(OrderPrices);
  const { points } = read(PointPayment);
  return (
    <Section title={text("opc_payment_details")}>
      <Row label={text("e_total_product_price")}>{dong(read(ECMProvider).productsTotal)}</Row>
      {hasDeliveryFee && <DeliveryFees />}
      <Discount label={text("e_promotion")} amount={voucherDiscount} />
      <Discount label={text("quill_point")} amount={points} />
      <Row label={text("e_total_summary_price")}>
        <b className={styles.total}>{dong(total)}</b>
      </Row>
    </Section>
  );
});

/** What the way costs, being there within the hour by itself, and what a voucher takes off. */
const DeliveryFees = observer(function DeliveryFees() {
  // Fees that aren't known yet count as 0, and neither fee row appears.
  const { deliveryFee = 0, wayFee = 0, deliveryDiscount } = read(OrderPrices);
  const { isInstantDelivery } = read(ECMTimeProvider);
  const wayKey = isInstantDelivery ? "e_instant_delivery_fee" : "e_total_shipping_fee";
  // The delivery fee contains the fee for the way, and the rest is the instant service. 45000 with
  // a wayFee of 30000 gives rows of 15000 and 30000; when both are equal, only the way's row is
  // left.
  return (
    <>
      {deliveryFee > wayFee && <Row label={text("e_instant_service_fee")}>{dong(deliveryFee - wayFee)}</Row>}
      {wayFee > 0 && <Row label={text(wayKey)}>{dong(wayFee)}</Row>}
      <Discount label={text("voucher_delivery_title")} amount={deliveryDiscount} />
    </>
  );
});

function Discount({ label, amount }: { label: string; amount: number }) {
  // Takes the amount as a positive number, since the minus sign is added below. Zero means no
  // discount, and no row.
  if (amount <= 0) return null;
  return (
    <Row label={label}>
      <b className={styles.discount}>-{dong(amount)}</b>
    </Row>
  );
}
