import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { BookingTimes } from "~/model/checkout/BookingTimes";
import { ServerWords } from "~/ui/ServerWords";

/** Says why the store delivers nothing now, in its own words where it has any. */
export const DeliveryOff = observer(function DeliveryOff({ messageOffDelivery }: BookingTimes) {
  return <ServerWords>{messageOffDelivery || text("e_register_delivery_time_note")}</ServerWords>;
});
