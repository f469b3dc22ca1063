/*
 * Lists the order's number, when it was placed and, unless the shopper fetches it, the store that
 * it comes from with the distance. The order holds only the store's id, so the name is looked up
 * in `currentStore`. An instant order also gets its time window.
 */
import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatDecimal } from "~/locale/format";
import { formatWindow } from "~/locale/formatTime";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Row, Section } from "~/ui/Section";

/** Which order it is, and where it comes from. */
export const OrderInformation = observer(function OrderInformation({ order }: { order: TrackingDetail }) {
  const { id, bookingDate, store, deliveryDistance, isInstant, isPickup, deliveryTime1h } = order;
  // The store may not be found; the row then stays, without a name. The distance is divided by
  // 1000 before it is formatted, so 2500 is handed on as 2.5, and a distance of 0 isn't shown.
  const from = currentStore.findStore(store);
  return (
    <Section title={text("e_tracking_order_info")}>
      <Row label={text("e_history_order_code")}>{id}</Row>
      <Row label={text("e_tracking_order_placed")}>{bookingDate}</Row>
      {/* The shopper who fetches it reads the place below. */}
      {!isPickup && (
        <Row label={text("e_tracking_order_from")}>
          {from?.name}
          {deliveryDistance > 0 && (
            <>
              <br />
              {textFormat("e_tracking_order_distance", [formatDecimal(deliveryDistance / 1000, 2)])}
            </>
          )}
        </Row>
      )}
      {isInstant && <Row label={text("e_estimate_time_short")}>{formatWindow(deliveryTime1h)}</Row>}
    </Section>
  );
});
