import type { JsonReader } from "~/core/JsonReader";
import { readFlashSaleScheme } from "./FlashSaleScheme";

/** A flash sale, as its page shows it. */
export type FlashSaleItem = ReturnType<typeof readFlashSaleItem>;
export const readFlashSaleItem = (json: JsonReader) => ({
  id: json.int("id"),
  name: json.text("name"),
  headerColor: json.text("headerColor"),
  backgroundColor: json.text("bgColor"),
  /** How the tabs of the time slots look; see `SchemeTabs`. Here 1 shows the name alone, as 2 does. */
  tabs: {
    type: json.int("tabType") === 1 ? 2 : json.int("tabType"),
    selectedColour: json.text("schemeActiveColor"),
    colour: json.text("schemeDefaultColor"),
  },
  slots: json.list("listScheme", readFlashSaleScheme),
  banners: json
    .list("listBanner", readFlashSaleBanner)
    .map(banner => ({ ...banner, name: json.text("name") })),
});

const readFlashSaleBanner = (json: JsonReader) => ({
  id: json.int("id"),
  image: json.text("src"),
  /** What a tap opens; see `BannerScheme`. */
  typeClick: json.int("typeClick"),
  value: json.text("typeClickValue"),
  dateStart: "",
  dateEnd: "",
});
