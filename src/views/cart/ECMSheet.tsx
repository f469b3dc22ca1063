/*
 * Opens the whole cart as a bottom sheet on the navigator, with the lines to change and a foot
 * with the total. Lines and total both come from ECMProvider, so a change in the list shows in the
 * foot at once. The atCheckout flag decides whether opening and closing are logged as events of
 * the checkout.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./ECMSheet.module.css";
import { CartLines } from "./line/CartLines";
import { TotalAndButton } from "./total/TotalAndButton";

interface Props {
  /** Whether it lies over the checkout, and not over the cart's own page. */
  atCheckout?: boolean;
}

/** Lets the shopper look through the whole cart, and change it. Resolves when the sheet is closed. */
export async function showCartSheet(props: Props = {}): Promise<void> {
  // The promise settles with the sheet and carries no result: changes go straight into the shared
  // cart, so a caller reads them there.
  await navigator.open(<ECMSheet {...props} />, { kind: "sheet", label: text("e_your_cart") });
}

const ECMSheet = observer(function ECMSheet({ atCheckout = false }: Props) {
  const cart = read(ECMProvider);
  const close = useClose();
  // Logged in an effect, so that the drawings that follow each change of the cart don't count as
  // new openings.
  useEffect(() => {
    if (atCheckout) appAnalytics.logOPListProducts("000", "On open list product");
  }, [atCheckout]);
  // Nothing is saved here, as the lines have already changed the cart; the button only logs and
  // closes.
  const update = () => {
    appAnalytics.logOPListProducts("002", "Button update more product");
    close();
  };
  const foot = (
    <TotalAndButton label={text("e_total")} total={cart.getTotalPrice()}>
      <PrimaryButton onPress={update}>{text("update")}</PrimaryButton>
    </TotalAndButton>
  );
  // Once the last line is taken out the foot becomes false and disappears, while the sheet itself
  // stays open.
  return (
    <BottomSheet
      title={text("e_your_cart")}
      isTall
      onClose={() => atCheckout && appAnalytics.logOPListProducts("001", "Button close view more product")}
      foot={cart.cartProducts.length > 0 && foot}
    >
      <div className={styles.lines}>
        <CartLines />
      </div>
    </BottomSheet>
  );
});
