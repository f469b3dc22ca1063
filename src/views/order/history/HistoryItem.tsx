/*
 * Shows the sum, the number of items, the code and the date of an order, with a button that hands
 * its id to the caller.
 */
import { observer } from "mobx-react-lite";
import { wholeNumber } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { itemsOf } from "~/locale/counted";
import { dong } from "~/locale/format";
import type { History } from "~/model/order/History";
import { orderSum } from "~/provider/order/orderSum";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import styles from "./HistoryItem.module.css";

interface Props {
  order: History;
  onOpen: (id: number) => void;
}

/** An order in the list. */
export const HistoryItem = observer(function HistoryItem({ order, onOpen }: Props) {
  const { id, bookingDate, totalItems } = order;
  // The order's page needs a numeric id. When `wholeNumber` gives undefined, the button does
  // nothing; the check is against undefined, so an id of 0 would still open.
  const number = wholeNumber(id);
  return (
    <article className={styles.order}>
      <div>
        <b>{dong(orderSum(order))}</b>
        <p>{`${itemsOf(totalItems)} | ${text("e_history_order_code")}: ${id}`}</p>
        <p>{bookingDate}</p>
      </div>
      <PrimaryButton isPale onPress={() => number !== undefined && onOpen(number)}>
        {text("e_tracking_view_detail")}
      </PrimaryButton>
    </article>
  );
});
