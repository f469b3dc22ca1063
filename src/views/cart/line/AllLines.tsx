import { text } from "~/locale/AppTranslations";
import { ButtonViewAll } from "~/ui/button/ButtonViewAll";
import { SectionHead } from "~/ui/Section";
import { showCartSheet } from "../ECMSheet";

/** Leads to the whole cart, where the page only shows its latest lines. */
export function AllLines() {
  const action = <ButtonViewAll onPress={() => showCartSheet()} />;
  return <SectionHead title={text("pwp_cart_product_list")} action={action} />;
}
