import { ChevronDown, MapPin } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { addressLine } from "~/model/address/Address";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { useLoaded } from "~/ui/Loaded";
import { onPickAddress } from "../address/onPickAddress";
import styles from "./DeliveryAddress.module.css";

/** Where the fast delivery goes; a tap lets the member choose another address. */
export const DeliveryAddress = observer(function DeliveryAddress() {
  const addresses = read(AddressProvider);
  useLoaded(addresses.listAddress);
  const { currentAddress } = addresses;
  return (
    <button type="button" className={styles.bar} onClick={pick}>
      <MapPin size={18} />
      <span className={styles.lines}>
        <b>{text("e_instant_delivery_title")}</b>
        <span>{currentAddress ? addressLine(currentAddress) : "..."}</span>
      </span>
      <ChevronDown size={18} />
    </button>
  );
});

function pick(): void {
  if (GlobalConfig.isLogin) void onPickAddress();
  else void appRequestLogin(text("warning_login_edit_address"));
}
