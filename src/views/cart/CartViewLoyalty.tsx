/*
 * Puts the cart page together from the lines and the last cart response, both held by ECMProvider.
 * Two facts decide what is drawn: whether there are lines, and whether the response has pwpItems.
 * Pulling the page down loads the cart again, and so does leaving it while the status is an error.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ListStore } from "~/provider/store/ListStore";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./CartViewLoyalty.module.css";
import { ComingSoon } from "./ComingSoon";
import { AllLines } from "./line/AllLines";
import { CartLines } from "./line/CartLines";
import { PWPList } from "./pwp/PWPList";
import { PWPProgress } from "./pwp/PWPProgress";
import { PWPStrip } from "./pwp/PWPStrip";
import { CartTotal } from "./total/CartTotal";
import { CartVouchers } from "./total/CartVouchers";

/** So many lines leave the offers in sight. */
const SHOWN = 3;

/** The cart of the current store. */
export const CartViewLoyalty = observer(function CartViewLoyalty() {
  const cart = read(ECMProvider);
  const { cartProducts, cartResponse } = cart;
  const hasLines = cartProducts.length > 0;
  // Having levels shortens the list to three lines and adds the AllLines head above it; without
  // them the list has no limit. The strip at the bottom needs levels only, so it shows for an
  // empty cart too.
  const hasLevels = cartResponse.pwpItems.length > 0;
  // The next page may have more luck.
  useEffect(() => () => void (cart.viewStatus === "error" && cart.viewCartOnlineBaseStore()), [cart]);
  // This return comes after the effect because React needs the same hooks on each drawing, whether
  // or not the store sells online.
  if (!read(ListStore).enableOrderOnline()) {
    return (
      <>
        <AppBar title={text("e_your_cart")} />
        <ComingSoon />
      </>
    );
  }
  // The title counts the entries of cartProducts, not the pieces in them. In the foot, vouchers
  // are hidden only by a displayVoucher of exactly 0; while appInfo is missing they are shown.
  return (
    <>
      <AppBar title={`${text("e_your_cart")} (${cartProducts.length})`} />
      <ScrollView onRefresh={() => cart.viewCartOnlineBaseStore()}>
        {hasLines && hasLevels && <PWPProgress answer={cartResponse} />}
        <div className={styles.lines}>
          {hasLines && hasLevels && (
            <div className={styles.head}>
              <AllLines />
            </div>
          )}
          <CartLines most={hasLevels ? SHOWN : undefined} />
        </div>
        {hasLines && hasLevels && <PWPList answer={cartResponse} />}
        {hasLevels && <PWPStrip answer={cartResponse} />}
      </ScrollView>
      {hasLines && (
        <PageFoot>
          {GlobalConfig.appInfo?.displayVoucher !== 0 && <CartVouchers />}
          <CartTotal />
        </PageFoot>
      )}
    </>
  );
});
