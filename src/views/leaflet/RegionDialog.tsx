/*
 * Opens a dialog with three region buttons and a close button, and passes the chosen number back
 * to whoever awaits it. The dialog closes itself with the value through useClose.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PopupFlatButton } from "~/ui/button/PopupFlatButton";
import { RedButton } from "~/ui/button/RedButton";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./RegionDialog.module.css";

/** Asks in which part of the country the shopper is: 1 the north, 2 the centre, 3 the south. */
export async function chooseStoreRegion(): Promise<number | undefined> {
  // The cast checks nothing, so RegionDialog must close with a number or with no value.
  const region = await navigator.open(<RegionDialog />, { label: text("open_catalog_base_on_region") });
  return region as number | undefined;
}

/**
 * The order of the keys sets the numbers: region_1 at index 0 closes with 1, region_3 with 3.
 */
const RegionDialog = observer(function RegionDialog() {
  const close = useClose();
  return (
    <div className={styles.card}>
      <img src="/assets/images/checkprice/location-icon.svg" width={80} alt="" />
      <p>{text("open_catalog_base_on_region")}</p>
      {["region_1", "region_2", "region_3"].map((key, index) => (
        <RedButton key={key} onPress={() => close(index + 1)}>
          {text(key)}
        </RedButton>
      ))}
      <PopupFlatButton label={text("close").toUpperCase()} />
    </div>
  );
});
