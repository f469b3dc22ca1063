import { ChevronsRight } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { LinkButton } from "~/ui/button/LinkButton";
import { showCartSheet } from "../ECMSheet";
import styles from "./AllLines.module.css";

/** Leads to the whole cart, where the page only shows its latest lines. */
export function AllLines() {
  return (
    <div className={styles.head}>
      <h2>{text("pwp_cart_product_list")}</h2>
      <LinkButton onPress={() => showCartSheet()}>
        {text("pwp_view_full_product_list")} <ChevronsRight size={16} />
      </LinkButton>
    </div>
  );
}
