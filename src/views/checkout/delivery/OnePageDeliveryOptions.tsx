/*
 * Lists the store's ways of delivery as radio rows, with the store's name and address below. The
 * rows come from the loaded booking times, and ECMTimeProvider holds which one is chosen and which
 * can be. A tap goes through pick, which changes the choice there and then resets the day and time
 * in ECMRegisterData.
 */
import { Store as StoreIcon } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { DeliveryType, type ECMDeliveryProvider } from "~/model/checkout/BookingTimes";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { Loaded } from "~/ui/Loaded";
import { Placeholder } from "~/ui/Placeholder";
import { RadioRow } from "~/ui/RadioRow";
import { Section } from "~/ui/Section";
import { DeliveryOff } from "./DeliveryOff";
import { OneHourDeliveryOption } from "./OneHourDeliveryOption";
import styles from "./OnePageDeliveryOptions.module.css";

/** The ways in which the store delivers, and the store itself. */
export const OnePageDeliveryOptions = observer(function OnePageDeliveryOptions() {
  const time = read(ECMTimeProvider);
  const { store } = read(ECMRegisterData);
  // Only the rows wait for the booking times; the store stands outside Loaded and shows as soon as
  // the form has one. A list without providers gives the reason instead of rows.
  return (
    <Section id="checkout-delivery" title={text("e_choose_delivery_provider")}>
      <Loaded of={time.bookingTimes} loading={<Placeholder rows={3} />}>
        {times => (
          <div>
            {times.providers.length === 0 && <DeliveryOff {...times} />}
            {times.providers.map((provider, place) => (
              <RadioRow
                key={provider.id}
                isChosen={provider.id === time.selectedDeliveryProvider?.id}
                disabled={!time.canChoose(provider)}
                onPress={() => pick(provider, place)}
                detail={provider.type === DeliveryType.instant && <OneHourDeliveryOption />}
              >
                {text(`e_delivery_type${provider.type}`)}
              </RadioRow>
            ))}
          </div>
        )}
      </Loaded>
      {store && (
        <p className={styles.store}>
          <StoreIcon size={20} />
          <span>
            <b>{store.name}</b>
            <br />
            {store.address}
          </span>
        </p>
      )}
    </Section>
  );
});

function pick(provider: ECMDeliveryProvider, place: number): void {
  const time = read(ECMTimeProvider);
  // A tap on the row that is already chosen must stop here, or it would throw away the day and
  // time picked for it.
  if (provider.id === time.selectedDeliveryProvider?.id) return;
  // The place counts from 0, so 1 is the second row. What is logged follows the order of the list,
  // not the provider's type.
  if (place === 1) appAnalytics.logOPC("002", "Go to store");
  else appAnalytics.logOPC("001", "Vemo staff");
  time.choose(provider);
  // Done after the choice, so that the reset already meets the new provider.
  read(ECMRegisterData).resetDateAndTimeSlot();
}
