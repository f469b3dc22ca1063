import { observer } from "mobx-react-lite";
import { capitalizeFirstOfEach, replaceWhitespacesUsingRegex } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { placeOf } from "../placeOf";

/** Where an order goes, and who brings it. */
export const Delivery = observer(function Delivery({ order }: { order: TrackingDetail }) {
  const { customerName, phone, isInstant, shippingName } = order;
  const { label, place } = placeOf(order);
  const name = capitalizeFirstOfEach(replaceWhitespacesUsingRegex(customerName));
  const by = isInstant ? text("e_instant_delivery_title") : shippingName;
  return (
    <>
      <Section title={label}>
        <p>
          {[name, phone].filter(Boolean).join(" - ")}
          <br />
          {place}
        </p>
      </Section>
      {by && <Section title={text("e_delivery_provider")}>{by}</Section>}
    </>
  );
});
