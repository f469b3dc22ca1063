/*
 * Lists the fees, the discounts and the total of an order, leaving out discounts that don't apply.
 * The amounts come from the order; only the delivery discount and, with the fee switched off, the
 * total are worked out here.
 */
import { observer } from "mobx-react-lite";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Row, Section } from "~/ui/Section";
import { feeOf } from "../feeOf";
import styles from "./OrderPrices.module.css";

/** What an order costs, and what has made it cheaper. */
export const OrderPrices = observer(function OrderPrices({ order }: { order: TrackingDetail }) {
  // The delivery discount is the old fee less the present one: 20000 and 5000 give 15000.
  // `deliveryFeeVoucher` only decides whether that row is shown.
  const { deliveryFeeOld, deliveryFee, deliveryFeeVoucher, isInstant, fee1h } = order;
  const { promotionCode, promotionValue, totalPriceLoyaltyPoint, voucherDiscount } = order;
  const hasFee = remoteSwitches.checkTransferFee;
  // Where the delivery fee isn't shown, it must not hide in the total either: 320000 with an old
  // fee of 20000 is shown as 300000. The discount rows are for reading only and aren't taken off
  // here.
  const total = hasFee ? order.totalPriceNormal : order.totalPriceNormal - deliveryFeeOld;
  return (
    <Section>
      {hasFee && <Row label={text("e_tracking_order_transport_fee")}>{feeOf(deliveryFeeOld)}</Row>}
      {deliveryFeeVoucher > 0 && (
        <Discount label={text("voucher_delivery_title")} value={dong(deliveryFeeOld - deliveryFee)} />
      )}
      {isInstant && <Row label={text("e_instant_service_fee")}>{feeOf(fee1h)}</Row>}
      {promotionCode && <Discount label={text("e_promotion")} value={`${promotionValue}đ`} />}
      {totalPriceLoyaltyPoint > 0 && (
        <Discount label={text("quill_point")} value={dong(totalPriceLoyaltyPoint)} />
      )}
      {voucherDiscount > 0 && <Discount label={text("e_promotion")} value={dong(voucherDiscount)} />}
      <Row label={text("e_total")}>
        <b className={styles.total}>{dong(total)}</b>
      </Row>
    </Section>
  );
});

function Discount({ label, value }: { label: string; value: string }) {
  // The minus sign is added here, so callers pass a formatted amount without one.
  return (
    <Row label={label}>
      <span className={styles.discount}>{`-${value}`}</span>
    </Row>
  );
}
