import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { isUniqueAndFree } from "~/model/product/productFacts";
import { findLine } from "~/provider/cart/cartLines";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ServerWords } from "~/ui/ServerWords";
import { ChooseGifts } from "./gift/ChooseGifts";
import { GiftList } from "./gift/GiftList";
import { GiftPicker } from "./gift/GiftPicker";

interface Props {
  product: ECMProduct;
  showCondition?: boolean;
  /** Whether the member can choose among the gifts here, once the product is in the cart. */
  showAddButton?: boolean;
}

/** The gifts that a product brings, and on what condition. */
export const EcmListGiftProduct = observer(function EcmListGiftProduct(props: Props) {
  const { product, showCondition, showAddButton } = props;
  const line = findLine(read(ECMProvider).cartProducts, product);
  const gift = line?.gift ?? product.gift;
  if (!gift) return null;
  // What comes by itself the cart tells best.
  if (line?.gift && isUniqueAndFree(line.gift)) {
    return <GiftPicker line={line} gift={line.gift} showCondition={showCondition} />;
  }
  return (
    <GiftList gift={gift}>
      {showCondition && <ServerWords>{gift.title}</ServerWords>}
      <ChooseGifts gift={gift} line={showAddButton && line?.gift ? line : undefined} />
    </GiftList>
  );
});
