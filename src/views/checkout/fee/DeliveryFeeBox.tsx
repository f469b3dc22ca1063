/*
 * Shows the delivery fee from OrderPrices, once DistanceFeeProvider has an answer for an address
 * in reach. The conditions for free delivery decide how a fee of zero is worded.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { Placeholder } from "~/ui/Placeholder";
import { Row } from "~/ui/Section";
import { conditionsOf } from "./conditionsOf";
import { StatusBox } from "./StatusBox";

/** What the chosen way of delivery costs. */
export const DeliveryFeeBox = observer(function DeliveryFeeBox() {
  const { answer, status } = read(DistanceFeeProvider);
  const { selectedDeliveryProvider } = read(ECMTimeProvider);
  const { deliveryFee = 0 } = read(OrderPrices);
  // Goes first, so that no fee shows while the distance is being asked for, even if an answer is
  // still held.
  if (status === "loading") return <Placeholder rows={1} />;
  if (!answer?.isInReach || !answer.distance || answer.notFoundTime2) return null;
  const { isNear, isEnough } = conditionsOf();
  // Used only when the fee is 0. Near but not enough bought, for example, gives the 0đ wording,
  // not the one for free shipping.
  const free = isNear && isEnough ? text("e_ship_free") : `${text("e_give_a_way_fee")}0đ`;
  // The hint about the conditions is for standard delivery with a fee above 0.
  const couldBeFree = selectedDeliveryProvider?.type === DeliveryType.standard;
  return (
    <>
      <Row label={text("e_delivery_fee")}>
        <b>{deliveryFee > 0 ? dong(deliveryFee) : free}</b>
      </Row>
      {deliveryFee > 0 && couldBeFree && (
        <StatusBox state="warning" hasInfo>
          {text("e_condition_box_not_valid")}
        </StatusBox>
      )}
    </>
  );
});
