import { text } from "~/locale/AppTranslations";
import { ask } from "~/ui/dialog/ask";

/** Asks in which part of the country the shopper is: 1 the north, 2 the centre, 3 the south. */
export async function chooseStoreRegion(): Promise<number | undefined> {
  const region = await ask({
    icon: <img src="/assets/images/checkprice/location-icon.svg" width={80} alt="" />,
    message: text("open_catalog_base_on_region"),
    answers: {
      close: text("close"),
      south: text("region_3"),
      centre: text("region_2"),
      north: text("region_1"),
    },
    areEqual: true,
  });
  return { close: undefined, north: 1, centre: 2, south: 3 }[region ?? "close"];
}
