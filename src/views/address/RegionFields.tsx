/*
 * Draws the three region fields, province, district and wards, and fills one in when it is tapped.
 * A tap runs open, which tells the owner and then awaits choose; that one finds the parent region,
 * shows the picker and writes the answer into the shared ChosenRegions. The fields take their
 * controls from that same object, so the component holds no state of its own.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { AddressLevel } from "~/model/address/Region";
import type { ChosenRegions } from "~/provider/address/ChosenRegions";
import { PickField } from "~/ui/form/PickField";
import { chooseRegion } from "./AddressPicker";
import styles from "./RegionFields.module.css";

interface Props {
  regions: ChosenRegions;
  /** Runs when the member taps a field. */
  onOpen?: (level: AddressLevel) => void;
  /** Runs when the last field has been filled in. */
  onWard?: () => void;
}

/** The province, and the district and the ward in it. */
export const RegionFields = observer(function RegionFields({ regions, onOpen, onWard }: Props) {
  const open = async (level: AddressLevel) => {
    onOpen?.(level);
    const isChosen = await choose(regions, level);
    // Leaving the picker gives false, so onWard runs only when a ward was really picked.
    if (isChosen && level === "wards") onWard?.();
  };
  const field = (level: AddressLevel, label: string) => (
    <PickField
      control={regions.control(level)}
      label={label}
      hint={text("choose")}
      onClick={() => open(level)}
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

async function choose(regions: ChosenRegions, level: AddressLevel): Promise<boolean> {
  const parent = await regions.parentOf(level);
  // Only undefined stops here, before the picker opens; an empty string as parent still goes on.
  if (parent === undefined) return false;
  const region = await chooseRegion({ level, parent, selectedId: regions.regionOf(level)?.id });
  if (region) regions.choose(level, region);
  return region !== undefined;
}
