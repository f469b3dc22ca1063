/*
 * Shows the address form in a sheet, for a new address or a change to an existing one. The chosen
 * regions live in ChosenRegions, the street in a FormControl and the default switch in component
 * state; save gathers all three, passes them to saveAddress and closes the sheet only on success.
 * editAddress doesn't tell its caller how it ended, so a caller has to look for the outcome in the
 * address book. Steps along the way are logged under fixed codes.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import type { AddressFormSteps } from "~/core/analytics/eventCodes";
import { FormControl } from "~/form/FormControl";
import { FormGroup } from "~/form/FormGroup";
import { text } from "~/locale/AppTranslations";
import type { Address } from "~/model/address/Address";
import type { AddressLevel } from "~/model/address/Region";
import { ChosenRegions } from "~/provider/address/ChosenRegions";
import { saveAddress } from "~/provider/address/saveAddress";
import { BottomSheet } from "~/ui/BottomSheet";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { SwitchRow } from "~/ui/SwitchRow";
import { RegionFields } from "./RegionFields";

/**
 * From the widest region to the narrowest. The order counts: save unpacks the mapped regions by
 * position, so a reordering here would swap them without an error at run time.
 */
const LEVELS: AddressLevel[] = ["province", "district", "wards"];

/** Has the member fill in a new address, or change one. Resolves when the sheet is closed. */
export async function editAddress(address?: Address): Promise<void> {
  await navigator.open(<AddAddressView address={address} />, {
    kind: "sheet",
    label: text("e_delivery_address"),
  });
}

const AddAddressView = observer(function AddAddressView({ address }: { address: Address | undefined }) {
  const close = useClose();
  // Built once from the address, as is the street below, so what the member has chosen or typed
  // outlives later renders. A different address prop would not refill the form; each opening of
  // the sheet starts a new one.
  const [regions] = useState(() => regionsOf(address));
  const [street] = useState(
    () =>
      new FormControl("street", {
        isNeeded: true,
        missingKey: "street_invalid",
        initialValue: address?.street,
      }),
  );
  const [isDefault, setDefault] = useState(address?.isDefault ?? false);
  // The empty dependency list logs the opening once and not at each render.
  useEffect(() => log("000"), []);

  const save = async () => {
    log("007");
    const [province, district, wards] = LEVELS.map(level => regions.regionOf(level));
    // The id is undefined for a new address and that of the old one for a change.
    const typed = { id: address?.id, province, district, wards, street: street.value, isDefault };
    // When saving doesn't succeed the sheet stays open, with the member's entries still in place.
    if (await saveAddress(typed)) close();
  };
  return (
    <BottomSheet title={text("e_delivery_address")} isTall onClose={() => log("001")}>
      <Form button={text(address ? "update" : "e_add_new")} onSubmit={save}>
        <RegionFields
          regions={regions}
          onOpen={level => log(stepOf[level])}
          onWard={() => document.querySelector<HTMLInputElement>("input[name=street]")?.focus()}
        />
        <TextField
          control={street}
          label={text("street_label")}
          hint={text("street_hint")}
          note={text("street_help")}
          autoComplete="address-line1"
          onKeyDown={event => event.key === "Enter" && log("005")}
        />
        <SwitchRow
          checked={isDefault}
          onChange={checked => {
            log("006");
            setDefault(checked);
          }}
        >
          {text("e_set_default_address")}
        </SwitchRow>
      </Form>
    </BottomSheet>
  );
});

/** The fields of the regions, with those that the address has. */
function regionsOf(address: Address | undefined): ChosenRegions {
  const field = <Name extends string>(name: Name, missingKey: string) =>
    new FormControl(name, { isNeeded: true, missingKey });
  const regions = new ChosenRegions(
    new FormGroup([
      field("province", "province_invalid"),
      field("district", "district_invalid"),
      field("ward", "wards_invalid"),
    ]),
  );
  // Goes from the province down and skips a level the address lacks. Without an address it chooses
  // nothing, and the fields start empty.
  for (const level of LEVELS) {
    const region = address?.[level];
    if (region) regions.choose(level, region);
  }
  return regions;
}

/**
 * The type ties each code to its label, and log takes only codes of that type.
 */
const labels: AddressFormSteps = {
  "000": "On open edit address",
  "001": "Button close edit address",
  "002": "Select province",
  "003": "Select district",
  "004": "Select ward",
  "005": "Enter address",
  "006": "Toggle switch default address",
  "007": "Button confirm edit address",
};
/**
 * Turns the level whose picker is opened into its code: "district" gives "003", logged as "Select
 * district". The "as const" keeps the codes literal, as log requires.
 */
const stepOf = { province: "002", district: "003", wards: "004" } as const;

function log(step: keyof AddressFormSteps): void {
  appAnalytics.logOPEditAddress(step, labels[step]);
}
