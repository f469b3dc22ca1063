/*
 * Shows the two conditions for free delivery, distance and order total, each with a mark for met
 * or not. Limits and results both come from conditionsOf, so the text and its mark can't disagree.
 */
import { Check, CircleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { Row } from "~/ui/Section";
import { conditionsOf } from "./conditionsOf";

/** What a free delivery takes, and whether the order has it. */
export const OrderConditionStatus = observer(function OrderConditionStatus() {
  const { answer } = read(DistanceFeeProvider);
  // Nothing shows until there is an answer in reach with a distance other than 0.
  if (!answer?.isInReach || !answer.distance) return null;
  const { freeShipDistance, freeShipTotalAmount, isNear, isEnough } = conditionsOf();
  return (
    <>
      <Row label={textFormat("e_distance_delivery_within", [freeShipDistance])}>{mark(isNear)}</Row>
      <Row label={textFormat("e_min_total_orders", [dong(freeShipTotalAmount)])}>{mark(isEnough)}</Row>
    </>
  );
});

const mark = (isMet: boolean) =>
  isMet ? <Check size={18} color="var(--success)" /> : <CircleAlert size={18} color="var(--warning)" />;
