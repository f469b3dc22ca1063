import { ChevronsRight } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "~/ui/button/LinkButton";
import { SectionHead } from "~/ui/Section";
import { showCartSheet } from "../ECMSheet";

/** Leads to the whole cart, where the page only shows its latest lines. */
export function AllLines() {
  const action = (
    <LinkButton onPress={() => showCartSheet()}>
      {text("pwp_view_full_product_list")} <ChevronsRight size={16} />
    </LinkButton>
  );
  return <SectionHead title={text("pwp_cart_product_list")} action={action} />;
}
