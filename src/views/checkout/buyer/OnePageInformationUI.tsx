/*
 * Opens a sheet for the receiver's names and address, and tidies the names once it is done. The
 * name fields are bound to the controls of ECMRegisterData, so there is no draft to save or throw
 * away, and the update button only logs and closes. The address is picked through onPickAddress or
 * the nearest ones and read back from AddressProvider, while the answer of DistanceFeeProvider
 * decides whether the button is ready.
 */
import { Plus } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { capitalizeFirstOfEach } from "~/core/utility";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { addressLine } from "~/model/address/Address";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { BottomSheet } from "~/ui/BottomSheet";
import { LinkButton } from "~/ui/button/LinkButton";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Fault } from "~/ui/form/Fault";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { onPickAddress } from "~/views/address/onPickAddress";
import { ECMDistanceBoxMessage } from "../fee/ECMDistanceBoxMessage";
import { NearestAddresses } from "./NearestAddresses";
import styles from "./OnePageInformationUI.module.css";

/** Lets the shopper say who gets the order, and where. What is typed counts at once. */
export async function openBuyerSheet(): Promise<void> {
  // The names are capitalised after this has resolved and not while they are typed, which would
  // change the text under the shopper's fingers.
  await navigator.open(<OnePageInformationUI />, { kind: "sheet", label: text("e_change_information") });
  const { firstName, lastName } = read(ECMRegisterData);
  // This runs however the sheet was left, because what was typed counts in each case.
  for (const name of [lastName, firstName]) name.setValue(capitalizeFirstOfEach(name.value));
}

const OnePageInformationUI = observer(function OnePageInformationUI() {
  const close = useClose();
  const form = read(ECMRegisterData);
  const { currentAddress } = read(AddressProvider);
  // Without an answer the form isn't ready, just as with one that says the address is out of
  // reach.
  const { answer } = read(DistanceFeeProvider);
  // Whoever has removed the last one meanwhile is told why the order can't go on.
  const [hadAddress] = useState(currentAddress !== undefined);
  useEffect(() => {
    appAnalytics.logOPCEditInformation("000", "On open edit information");
  }, []);
  // It serves both the link that changes an address and the button that adds the first one, so
  // both are logged alike.
  const pick = () => {
    appAnalytics.logOPCEditInformation("002", "Button change address");
    void onPickAddress();
  };
  // Nothing is written here, since the fields and the address have already reached their
  // providers.
  const finish = () => {
    appAnalytics.logOPCEditInformation("003", "Button confirm update information");
    close();
  };
  // The fault about a missing address appears only if there was one when the sheet opened; whoever
  // comes without any sees just the button to add one. The distance message stands below the
  // address in either case.
  return (
    <BottomSheet
      title={text("e_change_information")}
      isTall
      onClose={() => appAnalytics.logOPCEditInformation("001", "Button close edit information")}
    >
      <Form button={text("update")} isReady={answer?.isInReach ?? false} onSubmit={finish}>
        <TextField
          control={form.lastName}
          label={text("lx_lastname")}
          autoComplete="family-name"
          autoCapitalize="words"
        />
        <TextField
          control={form.firstName}
          label={text("lx_firstname")}
          autoComplete="given-name"
          autoCapitalize="words"
        />
        <Phone phone={form.phone} />
        <div className={styles.address}>
          <div className={styles.head}>
            <h3>{text("e_delivery_address")}</h3>
            {currentAddress && <LinkButton onPress={pick}>{text("change")}</LinkButton>}
          </div>
          {currentAddress ? (
            <p>{addressLine(currentAddress)}</p>
          ) : (
            <>
              <PrimaryButton isPale onPress={pick}>
                <Plus size={20} /> {text("e_add_delivery_address")}
              </PrimaryButton>
              {hadAddress && <Fault>{text("e_validator_address")}</Fault>}
            </>
          )}
          <ECMDistanceBoxMessage />
        </div>
        <NearestAddresses />
      </Form>
    </BottomSheet>
  );
});

/** It is that of the account, and stays. */
function Phone({ phone }: { phone: string }) {
  // The control is made anew at each render from the phone it is given and isn't part of
  // ECMRegisterData. The field therefore shows the current number, and nothing done to this
  // control reaches the form.
  const control = new FormControl("phone", { initialValue: phone });
  // It is fixed before the field gets it, so the number is never offered for editing, not even at
  // the first render.
  control.fix();
  return <TextField control={control} label={text("lx_phone")} />;
}
