import { observer } from "mobx-react-lite";
import { capitalizeFirstOfEach, replaceWhitespacesUsingRegex } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";

/** Where an order goes, and who brings it. */
export const Delivery = observer(function Delivery({ order }: { order: TrackingDetail }) {
  const { customerName, phone, address, isInstant, shippingName } = order;
  const name = capitalizeFirstOfEach(replaceWhitespacesUsingRegex(customerName));
  const by = isInstant ? text("e_instant_delivery_title") : shippingName;
  return (
    <>
      <Section title={text("e_delivery_address")}>
        <p>
          {`${name} - ${phone}`}
          <br />
          {address}
        </p>
      </Section>
      {by && <Section title={text("e_delivery_provider")}>{by}</Section>}
    </>
  );
});
