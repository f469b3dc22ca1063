/*
 * Puts a notification together with a button that unfolds the earlier steps of its order. The
 * steps come from the repository through a response that belongs to the row, and a notification
 * without an order gets no button.
 */
import { ChevronDown, ChevronUp } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { text } from "~/locale/AppTranslations";
import type { NotificationItem } from "~/model/notification/NotificationItem";
import { NotificationRepository } from "~/repository/notification/NotificationRepository";
import { Loaded } from "~/ui/Loaded";
import { EarlierStep, NotificationItemView } from "./NotificationItemView";
import styles from "./NotificationSection.module.css";

/** A notification. That of an order can show the steps before. */
export const NotificationSection = observer(function NotificationSection({
  item,
}: {
  item: NotificationItem;
}) {
  return (
    <>
      <NotificationItemView item={item} />
      {item.orderId !== undefined && <EarlierSteps item={item} orderId={item.orderId} />}
    </>
  );
});

interface Props {
  item: NotificationItem;
  orderId: number;
}

const EarlierSteps = observer(function EarlierSteps({ item, orderId }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The initialiser runs once for each mounted row, so folding and unfolding work on the same
  // response instead of making a new one.
  const [steps] = useState(
    () =>
      new ApiResponse(async () => {
        const all = await NotificationRepository.getPreviousOrderNotifications(orderId);
        // The row already shows its own notification, so that one is dropped by its id. A missing
        // answer stays undefined.
        return all?.filter(({ id }) => id !== item.id);
      }),
  );
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  // `Loaded` is mounted only while the steps are open. With nothing earlier to show, the empty
  // fragment leaves the button alone.
  return (
    <div className={styles.steps}>
      {isOpen && (
        <Loaded of={steps} empty={<></>}>
          {earlier => earlier.map(step => <EarlierStep key={step.id} step={step} orderId={orderId} />)}
        </Loaded>
      )}
      <button type="button" className={styles.more} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {text(isOpen ? "collapse_all" : "see_previous_state_of_orders")} <Chevron size={18} />
      </button>
    </div>
  );
});
