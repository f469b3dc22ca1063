import { ChevronDown, MapPin } from "lucide-react";
import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { type Address, addressLine } from "~/model/address/Address";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { useLoaded } from "~/ui/Loaded";
import { onPickAddress } from "../address/onPickAddress";
import styles from "./DeliveryAddress.module.css";

/** Where the fast delivery goes; a tap lets the member choose another address. */
export const DeliveryAddress = observer(function DeliveryAddress() {
  const addresses = read(AddressProvider);
  useLoaded(addresses.listAddress);
  const { currentAddress } = addresses;
  const isTooFar = currentAddress && isOutOfReach(currentAddress);
  return (
    <button type="button" className={styles.bar} onClick={pick}>
      <MapPin size={18} />
      <span className={styles.lines}>
        <b>{text(isTooFar ? "max_distance_hour_delivery_not_valid" : "e_instant_delivery_title")}</b>
        <span>{currentAddress ? addressLine(currentAddress) : "..."}</span>
      </span>
      <ChevronDown size={18} />
    </button>
  );
});

/** Whether even the straight way to an address is too long. Of the others the checkout knows more. */
function isOutOfReach({ lat, lng }: Address): boolean {
  const store = currentStore.findCurrentStore();
  const terms = read(ECMTimeProvider).hourDeliveryInf.data?.terms;
  // An address that isn't on the map is nowhere.
  if (!store || !terms || (lat === 0 && lng === 0)) return false;
  return getDistanceFromLatLonInKm(lat, lng, store.lat, store.lng) >= terms.maxDistance;
}

function pick(): void {
  if (GlobalConfig.isLogin) void onPickAddress();
  else void appRequestLogin(text("warning_login_edit_address"));
}
