/*
 * Shows one field for each of three address levels and opens the region picker when one is
 * pressed. The ChosenRegions object holds the whole state: it gives the picker the parent and the
 * present id, and takes back the region that was picked.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { AddressLevel } from "~/model/address/Region";
import type { ChosenRegions } from "~/provider/address/ChosenRegions";
import { PickField } from "~/ui/form/PickField";
import { chooseRegion } from "../address/AddressPicker";
import styles from "./RegionFields.module.css";

/** The province, and the district and the ward in it. */
export const RegionFields = observer(function RegionFields({ regions }: { regions: ChosenRegions }) {
  const field = (level: AddressLevel, label: string) => (
    <PickField
      control={regions.control(level)}
      label={label}
      hint={text("choose")}
      onClick={() => choose(regions, level)}
    />
  );
  return (
    <>
      {field("province", text("province_select"))}
      <div className={styles.pair}>
        {field("district", text("district_select"))}
        {field("wards", text("ward_select"))}
      </div>
    </>
  );
});

async function choose(regions: ChosenRegions, level: AddressLevel): Promise<void> {
  const parent = regions.parentOf(level);
  // A level without a known parent can't be chosen yet, so the press does nothing.
  if (parent === undefined) return;
  const region = await chooseRegion({ level, parent, selectedId: regions.idOf(level) });
  // Where the picker gives no region, the earlier choice stays.
  if (region) regions.choose(level, region);
}
