import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { forgetSteps, sayAdded, tellAdded } from "./changeCart";

/** Takes a line out of the cart, and offers to put it back where it was, as long as the shopper has the same cart. */
export async function removeLine(line: ECMProduct): Promise<void> {
  const cart = read(ECMProvider);
  const lines = cart.cartProducts;
  const before = whichCart();
  forgetSteps(line);
  cart.addNewProduct(line, 0);
  if (!("data" in (await cart.saveTemporaryCart()))) return;
  appAnalytics.logOrderOnlineRemoveFromCart(line);
  const putBack = async () => {
    if (cart.addNewProduct(line, line.count, lines)) return;
    if (!("data" in (await cart.saveTemporaryCart()))) return;
    if (tellAdded(line, 0, line.count) === "done") sayAdded();
  };
  AppSnackBar.showFlushbar(textFormat("e_deleted_product", [line.name]), {
    action: { label: text("e_undo"), onPress: putBack },
    holds: () => whichCart() === before,
  });
}

/** Each store has its own, and each member. */
const whichCart = () => [GlobalConfig.storeId, currentMember()].join("/");
