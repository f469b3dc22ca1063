/*
 * Sums up the receiver, the destination and the delivery's cost, and opens the sheet that edits
 * them. It holds no state: name and phone come from ECMRegisterData, the address from
 * AddressProvider and the kind of delivery from ECMTimeProvider, so edits made in the sheet show
 * up here through the observer. Picking up at the store hides the address and all boxes about
 * distance and fees.
 */
import { MapPin } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { replaceWhitespacesUsingRegex } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { formatPhone } from "~/locale/format";
import { addressLine } from "~/model/address/Address";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { LinkButton } from "~/ui/button/LinkButton";
import { Placeholder } from "~/ui/Placeholder";
import { Section } from "~/ui/Section";
import { DeliveryFeeBox } from "../fee/DeliveryFeeBox";
import { ECMDistanceBoxMessage } from "../fee/ECMDistanceBoxMessage";
import { OrderConditionStatus } from "../fee/OrderConditionStatus";
import { RetryBox } from "../fee/StatusBox";
import styles from "./BuyerSummary.module.css";
import { openBuyerSheet } from "./OnePageInformationUI";

/** Who gets the order, where, and what the way costs. */
export const BuyerSummary = observer(function BuyerSummary() {
  const { firstName, lastName, phone } = read(ECMRegisterData);
  const { selectedDeliveryProvider, isPickupAtStore, isInstantDelivery } = read(ECMTimeProvider);
  const { currentAddress } = read(AddressProvider);
  const change = () => {
    appAnalytics.logOPC("003", "Button edit information");
    // There is no result to wait for, because the sheet writes into the same form that this
    // summary reads.
    void openBuyerSheet();
  };
  // Both names must be filled in, or the request to complete the details stands in place of name
  // and phone. A phone that formatPhone gives nothing for is shown as it is. The boxes below need
  // an address: the order condition appears for standard delivery only, the fee for any chosen
  // provider, and the distance message whenever delivery isn't instant.
  return (
    <Section
      id="checkout-buyer"
      title={text("e_change_information")}
      action={<LinkButton onPress={change}>{text("change")}</LinkButton>}
    >
      <div className={styles.buyer}>
        <MapPin size={20} />
        <div>
          {firstName.value && lastName.value ? (
            <p>
              <b>{replaceWhitespacesUsingRegex(`${lastName.value} ${firstName.value}`)}</b>{" "}
              {formatPhone(phone) ?? phone}
            </p>
          ) : (
            <p className={styles.missing}>{text("fill_delivery_info")}</p>
          )}
          {!isPickupAtStore && <Destination />}
        </div>
      </div>
      {!isPickupAtStore && currentAddress && (
        <>
          {!isInstantDelivery && <ECMDistanceBoxMessage onlyProblems />}
          {selectedDeliveryProvider?.type === DeliveryType.standard && <OrderConditionStatus />}
          {selectedDeliveryProvider && <DeliveryFeeBox />}
        </>
      )}
    </Section>
  );
});

/**
 * Shows the address, or why there is none; the order of the checks decides which reason is given.
 */
const Destination = observer(function Destination() {
  const { listAddress, currentAddress } = read(AddressProvider);
  // A known address wins over the state of the list, so it stays readable while the book loads or
  // after that has failed.
  if (currentAddress) return <p>{addressLine(currentAddress)}</p>;
  // The failure is asked about before the loading, so the shopper gets a way to retry instead of a
  // placeholder.
  if (listAddress.status === "error") return <RetryBox onPress={() => listAddress.load()} />;
  if (!listAddress.isLoadFinish) return <Placeholder rows={1} />;
  // Only a list that has finished without an error gets here, so "no address" is not said too
  // early.
  return <p className={styles.missing}>{text("opc_do_not_have_address")}</p>;
});
