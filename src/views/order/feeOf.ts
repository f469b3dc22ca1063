import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";

/** What a delivery costs, in words where it is free. */
export const feeOf = (fee: number) => (fee === 0 ? text("e_ship_free") : dong(fee));
