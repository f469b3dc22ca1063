/*
 * Turns a loaded TrackingDetail into rows: the way and time of delivery and the place, then the
 * number of items, the prices and the payment, and last the store's campaign. The wording of way,
 * place and payment comes from the helpers shared with the order views. Rows whose value is
 * missing or doesn't apply are dropped, and a remote switch decides whether the delivery fee shows
 * up in both its row and the total.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { formatWindow } from "~/locale/formatTime";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Row, Section } from "~/ui/Section";
import { ServerWords } from "~/ui/ServerWords";
import { feeOf } from "~/views/order/feeOf";
import { paymentOf } from "~/views/order/paymentOf";
import { placeOf } from "~/views/order/placeOf";
import { wayOf } from "~/views/order/wayOf";
import styles from "./ResultPage.module.css";

/** When an order comes, where to, and what it costs. */
export const PlacedOrderDetail = observer(function PlacedOrderDetail({ order }: { order: TrackingDetail }) {
  const { isInstant, deliveryTime1h, timeLabel, deliveryDate, totalItems } = order;
  // Without a way both the channel and the estimated time are left out, while the row for the
  // place stays.
  const way = wayOf(order);
  const payment = paymentOf(order);
  const { label, place } = placeOf(order);
  // An instant order has a window of time to format; any other joins its time label and its date
  // with a dash.
  const when = isInstant ? formatWindow(deliveryTime1h) : `${timeLabel} - ${deliveryDate}`;
  return (
    <>
      <Section>
        {way && (
          <>
            <Row label={text("delivery_channel_title")}>{way}</Row>
            <Row label={text("e_estimate_time")}>{when}</Row>
          </>
        )}
        <Row label={label}>{place}</Row>
      </Section>
      <Section>
        <Row label={text("total_order_items")}>{totalItems}</Row>
        <Prices order={order} />
        {payment && <Row label={text("e_payment")}>{payment}</Row>}
      </Section>
      <Campaign order={order} />
    </>
  );
});

const Prices = observer(function Prices({ order }: { order: TrackingDetail }) {
  const { deliveryFeeOld, deliveryFee, deliveryFeeVoucher, isInstant, fee1h, totalPriceNormal } = order;
  // Governs two places that must agree: the fee's own row, and the total below. With a
  // totalPriceNormal of 250000 and a deliveryFeeOld of 30000, the total reads 250000 when the fee
  // is shown and 220000 when it isn't.
  const hasFee = remoteSwitches.checkTransferFee;
  // The delivery voucher's row shows the difference between old and new fee, not
  // deliveryFeeVoucher, which only decides whether the row appears: 30000 before and 10000 after
  // give -20000. The promotion value is printed as it comes, with the currency sign added here.
  return (
    <>
      {hasFee && <Row label={text("e_ship_fee")}>{feeOf(deliveryFeeOld)}</Row>}
      {deliveryFeeVoucher > 0 && (
        <Row label={text("voucher_delivery_title")}>-{dong(deliveryFeeOld - deliveryFee)}</Row>
      )}
      {isInstant && <Row label={text("e_instant_service_fee")}>{feeOf(fee1h)}</Row>}
      {order.promotionCode && <Row label={text("vc_code")}>-{order.promotionValue}đ</Row>}
      <Row label={text("total_amount_order_success")}>
        <b className={styles.number}>{dong(totalPriceNormal - (hasFee ? 0 : deliveryFeeOld))}</b>
      </Row>
    </>
  );
});

/** What the store has to say to whoever orders there. */
const Campaign = observer(function Campaign({ order }: { order: TrackingDetail }) {
  const { campaignImage, campaign } = order;
  // The campaign has two languages, so every language code but "vi" takes the English words.
  const isVietnamese = GlobalConfig.languageCode === "vi";
  const hasWords = Boolean(campaign.vi || campaign.en);
  return (
    <div className={styles.campaign}>
      {campaignImage ? (
        <CustomNetworkImage image={campaignImage} width={65} />
      ) : (
        <img src="/assets/images/order_online/icon-shopping.svg" width={65} alt="" />
      )}
      <ServerWords>
        {hasWords ? (isVietnamese ? campaign.vi : campaign.en) : text("thank_your_shopping")}
      </ServerWords>
    </div>
  );
});
