/*
 * Shows who gets an order, where, and by which way of delivery. The words come from `placeOf` and
 * `wayOf`, so this component only joins them and leaves out what is empty.
 */
import { observer } from "mobx-react-lite";
import { capitalizeFirstOfEach, replaceWhitespacesUsingRegex } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { formatPhone } from "~/locale/format";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { placeOf } from "../placeOf";
import { wayOf } from "../wayOf";

/** Where an order goes, and how the shopper gets it. */
export const Delivery = observer(function Delivery({ order }: { order: TrackingDetail }) {
  const { customerName, phone } = order;
  const { label, place } = placeOf(order);
  // A missing name or phone drops out of the line below together with its dash. A phone number
  // that can't be formatted is shown as it came.
  const name = capitalizeFirstOfEach(replaceWhitespacesUsingRegex(customerName));
  const way = wayOf(order);
  return (
    <>
      <Section title={label}>
        <p>
          {[name, formatPhone(phone) ?? phone].filter(Boolean).join(" - ")}
          <br />
          {place}
        </p>
      </Section>
      {way && <Section title={text("e_delivery_provider")}>{way}</Section>}
    </>
  );
});
