import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { Row, Section } from "~/ui/Section";
import styles from "./OrderSummary.module.css";

/** What the order comes to, and why. */
export const OrderSummary = observer(function OrderSummary() {
  const { deliveryFee = 0, deliveryDiscount, voucherDiscount, total } = read(OrderPrices);
  const { isInstantDelivery, instantServiceFee, instantDistanceFee } = read(ECMTimeProvider);
  const { points } = read(PointPayment);
  return (
    <Section title={text("opc_payment_details")}>
      <Row label={text("e_total_product_price")}>{dong(read(ECMProvider).productsTotal)}</Row>
      {isInstantDelivery ? (
        <>
          {instantServiceFee > 0 && (
            <Row label={text("e_instant_service_fee")}>{dong(instantServiceFee)}</Row>
          )}
          <Row label={text("e_instant_delivery_fee")}>{dong(instantDistanceFee)}</Row>
        </>
      ) : (
        deliveryFee > 0 && <Row label={text("e_total_shipping_fee")}>{dong(deliveryFee)}</Row>
      )}
      <Discount label={text("voucher_delivery_title")} amount={deliveryDiscount} />
      <Discount label={text("e_promotion")} amount={voucherDiscount} />
      <Discount label={text("quill_point")} amount={points} />
      <Row label={text("e_total_summary_price")}>
        <b className={styles.total}>{dong(total)}</b>
      </Row>
    </Section>
  );
});

const dong = (amount: number) => `${formatPrice(amount)}đ`;

function Discount({ label, amount }: { label: string; amount: number }) {
  if (amount <= 0) return null;
  return (
    <Row label={label}>
      <b className={styles.discount}>-{dong(amount)}</b>
    </Row>
  );
}
